using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A box on a progress bar: not reached, ready to be opened, or open and empty.</summary>
public sealed class Milestone : Component
{
    public enum State
    {
        Ahead,
        Ready,
        Claimed,
    }

    public required IButton Button { get; init; }
    public required Image Box { get; init; }

    /// <summary>The name of its icon.</summary>
    public required string Kind { get; init; }
    public required Label Points { get; init; }
    public required Node Shine { get; init; }
    public required Node Check { get; init; }
    public required Node Mark { get; init; }

    /// <summary>A full box asks to be opened.</summary>
    public required Nudge Call { get; init; }

    public void Show(State state)
    {
        Box.Sprite = Kit.Sprite(state == State.Claimed ? $"icon/empty {Kind}" : $"icon/{Kind}");
        Check.Active = state == State.Claimed;
        Shine.Active = state == State.Ready;
        Mark.Active = state == State.Ready;
        Call.Enabled = state == State.Ready;
    }
}
