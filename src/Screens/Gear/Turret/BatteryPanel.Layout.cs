using Art;
using Host;

namespace Marrowfel.UI;

partial class BatteryPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<BatteryPanel>(out var panel);
        var window = root.Window(1000, 1110, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.AddView(window.Pane(0, 360, 928, 280));
        panel.closeBtn.Node.MoveLast();     // the pane reaches under it
        (int Quality, string Battery)[] kinds = [(2, "battery"), (3, "battery 2"), (5, "battery 3")];
        panel.batteryItems =
            [.. kinds.Select((kind, i) => BatteryRow.In(window, 0, 98 - i * 230, kind.Quality, kind.Battery))];
        panel.Tips = BatteryInfo.In(window, 0, 360);
        panel.buyTips = WaysToGet.Over(root, 480, 650);
        return root;
    }

    /// <summary>The turret at work or asleep, and what there is to say about it.</summary>
    void AddView(Node view)
    {
        view.Postcard("Meadow", -0.15f);
        turret = TurretFigure.In(view, -250, -110, 1.12f);
        var glass = view.Glass(220, 0, 420, 206).Node;
        tipsText = glass.Title(0, 0, 370, 28);
        tipsText.Wrap = true;
        timeBG = glass.Cover("time");
        timetips = timeBG.Title(0, 68, 380, 28);
        timeBG.Icon("clock", -128, -18, 96);
        time = timeBG.Title(58, -18, 270, 42);
        time.Colour = Palette.Sun;
        timeBar = timeBG.Bar(0, -74, 360, 24, "yellow");
    }
}
