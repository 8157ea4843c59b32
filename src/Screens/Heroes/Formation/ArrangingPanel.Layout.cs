using Host;

namespace Marrowfel.UI;

partial class ArrangingPanel
{
    const float Width = 1000;
    const float SeatStep = 308;
    const int Columns = 5;

    // The list ends above the button, or goes on to the window's edge where there is none.
    const float ListTop = 183;
    const float ListFoot = -575;
    const float WindowFoot = -715;

    public static Node Template()
    {
        var root = Kit.Popup<ArrangingPanel>(out var panel);
        var window = root.Window(Width, 1500, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        // The first place is the one in front, nearest to the monsters.
        panel.pageList = window.List(
            0, ListTop, Columns * RoleCell.Width + (Columns - 1) * 12, 0, RoleCell.Template, Columns);
        panel.pageList.Node.Pivot = new(0.5f, 1);
        panel.guideText = window.Paragraph(0, 230, Width - 100, 60, 22, side: Side.Middle);
        panel.guideText.Up = Side.Middle;
        panel.seatPos = [panel.AddSeat(1), panel.AddSeat(0), panel.AddSeat(-1)];
        panel.strengthenBtn = window.Button(ButtonColour.Green, 0, -650, 400, 118, out panel.strengthenBtnText, "up");
        return root;
    }

    void Stretch(float foot) => pageList.Node.Size = pageList.Node.Size with { Y = ListTop - foot };

    FormationSeat AddSeat(int column) => FormationSeat.In(TweenTarget!, column * SeatStep, 472);
}
