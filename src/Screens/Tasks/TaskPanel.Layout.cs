using Host;

namespace Marrowfel.UI;

partial class TaskPanel
{
    const float Width = 1000;
    const float Height = 1370;
    const float ListHeight = 970;

    public static Node Template()
    {
        var root = Kit.Popup<TaskPanel>(out var panel);
        panel.bgClose = root.Ground();
        var place = root.Box(0, -26, Width, Height, "tasks");
        panel.TweenTarget = place;
        var window = place.Frame(0, 0, Width, Height);
        const float Foot = Height / 2 - 12;
        panel.WeelyBut = place.Tab(190, Foot, 392, 74, "star");
        panel.DayBtn = place.Tab(-246, Foot, 392, 74, "welfare");
        panel.CloseBut = window.CloseButton(-22, -16).From(1, 1);
        panel.titleText = window.Heading(-222, 606, 480, 40);
        var clock = window.WordClock(464, 606, 252, 420, 28, isOnCream: true);
        panel.time = clock.Node.Add(new TimeLeft { Text = clock });
        panel.pageList = window.List(0, -156, TaskRow.Width, ListHeight, TaskRow.Template, gap: 14, lead: 4);
        // Above the list, because stars fly from its rows into the bar.
        panel.chests = ChestBar.In(window.Card(0, 452, TaskRow.Width, 214, "violet").Node);
        return root;
    }
}
