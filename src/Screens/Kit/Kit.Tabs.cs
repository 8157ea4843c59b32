using Brast.UI;
using Host;

namespace Marrowfel.UI;

public static partial class Kit
{
    /// <summary>Tabs react this far beyond their edge, so that there are no gaps between them.</summary>
    const float TabReach = 10;

    /// <summary>A tab that stands with its foot at y, the upper edge of the page. It isn't chosen yet.</summary>
    /// <param name="lead">Room at its left that something else takes.</param>
    public static Tab Tab(
        this Node parent, float x, float y, float width, float height, string icon = "", float lead = 0)
    {
        var face = parent.Picture("tab", x, y, width, height);
        face.Node.Pivot = new(0.5f, 0);
        face.Node.ReachBeyond(TabReach);
        var text = face.Node.Title(0, 0, width - 36, 25);
        var symbol = icon == "" ? null : face.Node.Icon(icon, 0, 0, 52);
        var line = new ButtonFace.Line(text, symbol);
        face.Node.Add(new ButtonFace { HasOwnOutline = true, Lead = lead, Lines = { line } });
        var mark = face.Node.Mark(-12, -8).From(1, 1);
        mark.Active = false;
        return face.Node.Add(new Tab
        {
            Button = face.Node.Add(new IButton { isChangeScale = false }),
            Face = face,
            Text = text,
            Icon = symbol,
            Mark = mark,
        });
    }

    static void ReachBeyond(this Node node, float edge)
    {
        var reach = node.Cover("reach");
        reach.SizeDelta = new(2 * edge, 2 * edge);
        reach.Add<Veil>();
    }
}
