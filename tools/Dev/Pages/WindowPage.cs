using Art;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>A window as panels build them: tabs, milestones, a countdown, rows in every state.</summary>
public sealed class WindowPage : Page
{
    enum RowState
    {
        Done,
        ForVideo,
        Open,
        Claimed,
    }

    static readonly (string Text, float Part, string Item, int Quality, RowState State)[] Rows =
    [
        ("Spin 50 times", 1, "diamond", 3, RowState.Done),
        ("Open 5 boxes", 1, "key", 4, RowState.ForVideo),
        ("Win 10 battles", 0.6f, "coin", 2, RowState.Open),
        ("Level up heroes", 0.4f, "dust", 3, RowState.Open),
        ("Climb 3 tower floors", 0.33f, "stone", 4, RowState.Open),
        ("Recruit 1 hero", 1, "diamond", 3, RowState.Claimed),
    ];

    public override void Build(Stage stage)
    {
        Interface.Make(stage.PixelsPerUnit);
        var panel = stage.Canvas(0);
        var window = panel.Window(1000, 1420, out var title, out _, out _);
        title.Text = "Tasks";
        window.Clock(310, 584, 270, 25, isOnCream: true).Text = "06:21:08";
        window.Heading(-220, 584, 480, 36, "Daily tasks");
        AddMilestones(window.Card(0, 430, 928, 226, "violet").Node);
        for (int i = 0; i < Rows.Length; i++)
            AddRow(window, 226 - i * 158, i);
    }

    static void AddMilestones(Node card)
    {
        card.Bar(40, -24, 740, 32, "yellow").Fill = 0.65f;
        card.Icon("star", -400, -20, 96);
        card.Title(-400, -22, 80, 28, "65");
        string[] boxes = ["wooden box", "bronze box", "gold box", "platinum box", "diamond box"];
        for (int i = 0; i < boxes.Length; i++)
        {
            var milestone = card.Milestone(-182 + i * 146, 34, boxes[i]);
            milestone.Points.Text = $"{(i + 1) * 20}";
            milestone.Show(i < 2 ? Milestone.State.Claimed : i == 2 ? Milestone.State.Ready : Milestone.State.Ahead);
        }
    }

    static void AddRow(Node window, float y, int index)
    {
        var (text, part, item, quality, state) = Rows[index];
        string kind = state switch
        {
            RowState.Claimed => "claimed",
            RowState.Open => "",
            _ => "ready",
        };
        var row = window.Card(0, y, 928, 138, kind).Node;
        row.Cell(-396, 2, 106, quality, item, "x20").Claimed.Active = state == RowState.Claimed;
        row.Heading(-118, 28, 400, 28, text);
        row.Bar(-141, -24, 350, 30, part < 1 ? "orange" : "green", out var number).Fill = part;
        number.Text = part < 1 ? $"{part * 10:0}/10" : "10/10";
        row.Icon("star", 84, -24, 52);
        row.Heading(154, -24, 90, 25, "+10");
        switch (state)
        {
            case RowState.Done:
                row.Button(ButtonColour.Green, 328, 2, 238, 98, out var claim).Node.Name = "claim";
                claim.Text = "Claim";
                break;
            case RowState.ForVideo:
                row.Button(ButtonColour.Sponsor, 328, 2, 238, 98, out var watch, "video").Node.Name = "claim";
                watch.Text = "Claim";
                break;
            case RowState.Open:
                row.Button(ButtonColour.Grey, 328, 2, 238, 98, out var open).Node.Name = "claim";
                open.Text = "To do";
                break;
            default:
                row.Heading(328, 0, 220, 32, "Done", Side.Middle).Colour = Palette.SoftText;
                break;
        }
    }
}
