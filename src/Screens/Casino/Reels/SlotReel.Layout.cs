using Art;
using Host;

namespace Marrowfel.UI;

partial class SlotReel
{
    public static SlotReel In(Node cabinet, float x, float y)
    {
        var spinner = cabinet.Reel(x, y);
        var paper = spinner.Node.Parent!;
        var field = paper.Box(0, 0, paper.Size.X - 12, paper.Size.Y - 12, "light");
        field.MoveToPlace(0);
        field.Add<Clip>();
        field.Shine(0, 0, 560, Palette.Sun);
        var frame = paper.Picture("machine/win", 0, 0, paper.Size.X, paper.Size.Y);
        field.Active = frame.Node.Active = false;
        return paper.Add(new SlotReel { Spinner = spinner, Rays = field, Frame = frame });
    }
}
