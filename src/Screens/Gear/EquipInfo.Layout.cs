using Brast.UI;
using Host;

namespace Marrowfel.UI;

partial class EquipInfo
{
    const float Width = 760;
    const float Height = 400;

    /// <summary>Hidden at first.</summary>
    public static EquipInfo In(Node parent, float y)
    {
        const float Left = 36 - Width / 2;
        const float TextWidth = Width - 72;
        var around = parent.Cover("info");
        around.Add<Veil>();
        around.Active = false;
        var window = around.Frame(0, y, Width, Height);
        return around.Add(new EquipInfo
        {
            Ground = around.Add(new IButton { isChangeScale = false, isPublic = false }),
            CloseButton = window.CloseButton(-22, -16).From(1, 1),
            Cell = window.Cell(Left + 76, 92, 136),
            Title = window.Heading(76, 132, 480, 36),
            Slot = window.Text(76, 86, 480, 25),
            Bonus = window.Heading(76, 42, 480, 28),
            SetTitle = window.Heading(0, -32, TextWidth, 25),
            SetLines = [window.Text(0, -80, TextWidth, 25), window.Text(0, -126, TextWidth, 25)],
        });
    }
}
