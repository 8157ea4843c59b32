using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A box on a progress bar: not reached, ready to be opened, or opened.</summary>
public sealed class Milestone : Component
{
    const float Faded = 0.6f;

    public enum State
    {
        Ahead,
        Ready,
        Claimed,
    }

    public required IButton Button { get; init; }
    public required Image Box { get; init; }
    public required Label Points { get; init; }
    public required Node Shine { get; init; }
    public required Node Check { get; init; }
    public required Node Mark { get; init; }

    public void Show(State state)
    {
        Box.IsGrey = state == State.Claimed;
        Box.Node.Alpha = state == State.Claimed ? Faded : 1;
        Check.Active = state == State.Claimed;
        Shine.Active = state == State.Ready;
        Mark.Active = state == State.Ready;
    }
}
