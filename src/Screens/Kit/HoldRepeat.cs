using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>Repeats what a button does for as long as it is held down; a short press does it once.</summary>
public sealed class HoldRepeat : Component
{
    IButton button = null!;
    float next;
    bool isRepeating;

    /// <summary>One step; false when the next can't follow, which ends the repetition.</summary>
    public required Func<bool> Step { get; init; }

    /// <summary>Seconds until it begins to repeat, and between two steps then.</summary>
    public float Patience { get; init; } = 0.5f;
    public float Pause { get; init; } = 0.2f;

    protected override void Created()
    {
        button = Node.Need<IButton>();
        button.onDownClick.AddListener(() => (next, isRepeating) = (Patience, false));
        button.onClick.AddListener(() =>
        {
            if (!isRepeating)
                Step();
        });
    }

    protected override void Update(float dt)
    {
        float held = Stage.Pointer.HeldFor;
        if (!button.IsPressed || held < next)
            return;
        isRepeating = true;
        next = Step() ? held + Pause : float.PositiveInfinity;
    }
}
