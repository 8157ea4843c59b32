using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>Lets Enter and the space bar press a button outside of windows, unless something lies over it.</summary>
public sealed class SpaceBar : Component
{
    protected override void Woken() => Stage.Pointer.Confirm += Press;

    protected override void Rested() => Stage.Pointer.Confirm -= Press;

    void Press()
    {
        var button = Node.Need<IButton>();
        if (!button.IsPressed && button.IsInFront)
            button.Tap();
    }
}
