using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>Lets the space bar press a button too, unless something lies over it.</summary>
public sealed class SpaceBar : Component
{
    protected override void Woken() => Stage.Pointer.Confirm += Press;

    protected override void Rested() => Stage.Pointer.Confirm -= Press;

    void Press()
    {
        var button = Node.Need<IButton>();
        var middle = Stage.ToPixel(Node.ToWorld(Node.Area.Middle));
        if (!button.IsPressed && Stage.Pointer.At(middle)?.IsWithin(Node) == true)
            button.Tap();
    }
}
