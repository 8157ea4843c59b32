using Host;

namespace Marrowfel.UI;

partial class Offers
{
    public static Offers In(Node parent, float x, float y)
    {
        var column = parent.SideColumn(x, y);
        SideButton[] buttons = [column.SideButton("coin gift"), column.SideButton("dust gift")];
        foreach (var button in buttons)
            button.Node.Active = false;
        return column.Add(new Offers { Buttons = buttons });
    }
}
