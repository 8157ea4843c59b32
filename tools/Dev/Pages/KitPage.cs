using Art;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>Every piece of the interface in every state.</summary>
public sealed class KitPage : Page
{
    public override void Build(Stage stage)
    {
        Interface.Make(stage.PixelsPerUnit);
        var page = stage.Canvas(0);
        page.Page(0, 1920);
        Buttons(page.Box(0, 800, 0, 0));
        PressedButtons(page.Box(0, 564, 0, 0));
        Cells(page.Box(0, 426, 0, 0));
        Tabs(page.Box(0, 270, 0, 0));
        Bars(page.Box(0, 156, 0, 0));
        Milestones(page.Box(0, 10, 0, 0));
        Cards(page.Box(0, -180, 0, 0));
        Ribbons(page.Box(0, -420, 0, 0));
        Signs(page.Box(0, -630, 0, 0));
        Frames(page.Box(0, -820, 0, 0));
    }

    static void Buttons(Node at)
    {
        at.Button(ButtonColour.Green, -360, 60, 300, 132, out var main).Node.Name = "main";
        main.Text = "Main";
        at.Button(ButtonColour.Blue, -80, 60, 220, 110, out var second);
        second.Text = "Second";
        at.Button(ButtonColour.Orange, 160, 60, 220, 110, out var offer);
        offer.Text = "Offer";
        at.Button(ButtonColour.Sponsor, 400, 60, 220, 110, out var video, "video");
        video.Text = "Video";
        at.PriceButton(ButtonColour.Green, -380, -84, 260, 98, out var level, out var price, out _);
        level.Text = "Level up";
        price.Text = "18.2K";
        at.Button(ButtonColour.Green, -130, -84, 200, 98, out var cost, "diamond", 36);
        cost.Text = "210";
        at.Button(ButtonColour.Grey, 90, -84, 200, 98, out var locked);
        locked.Text = "Locked";
        at.IconButton(ButtonColour.Violet, "settings", 264, -84, 96);
        at.CloseButton(374, -84);
        at.IconButton(ButtonColour.Blue, "plus", 474, -84, 80, 0.5f);
    }

    /// <summary>How they look under a finger.</summary>
    static void PressedButtons(Node at)
    {
        string[] colours = ["green", "blue", "orange", "sponsor", "violet", "red", "grey"];
        for (int i = 0; i < colours.Length; i++)
            at.Picture($"button/{colours[i]} pressed", -444 + i * 148, 36, 124, 76);
    }

    static void Cells(Node at)
    {
        string[] icons = ["coin", "battery", "diamond", "stone", "key", "diamond box", "saw body 3"];
        for (int i = 0; i < icons.Length; i++)
        {
            var cell = at.Cell(-444 + i * 148, 20, 124, i < 6 ? i + 1 : 3, icons[i], i < 6 ? $"x{(i + 1) * 5}" : "");
            cell.Chosen.Active = i == 0;
            cell.Claimed.Active = i == 1;
            cell.Locked.Active = i == 6;
        }
    }

    static void Tabs(Node at)
    {
        string[] icons = ["heroes", "bag", ""];
        string[] names = ["Chosen", "Other", "Other"];
        at.Page(-54, 20);
        for (int i = 0; i < icons.Length; i++)
        {
            var tab = at.Tab(-400 + i * 226, -44, 218, 74, icons[i]);
            tab.Text.Text = names[i];
            tab.Mark.Active = i == 1;
            tab.Choose(i == 0);
        }
        at.Switch(278, 6).Show(true, "On");
        at.Switch(440, 6).Show(false, "Off");
    }

    static void Bars(Node at)
    {
        at.Bar(-290, 20, 440, 36, "blue", out var number).Fill = 0.6f;
        number.Text = "45/50";
        at.Bar(-410, -30, 200, 26, "red").Fill = 0.4f;
        at.Bar(-170, -30, 200, 26, "violet").Fill = 0.02f;
        at.Bar(20, 36, 92, 12, "green").Fill = 0.8f;
        at.Bar(20, 12, 92, 12, "red").Fill = 0.4f;
        at.Slider(70, -30, 180).Value = 0.6f;
        at.Clock(400, 28, 250, 25).Text = "06:21:08";
        at.Clock(400, -32, 250, 25, isOnCream: true).Text = "06:21:08";
        at.Capsule("power", 186, 28, 150, 52, out _).Text = "48K";
    }

    static void Milestones(Node at)
    {
        at.Bar(-270, -28, 480, 32, "yellow").Fill = 0.55f;
        string[] boxes = ["wooden box", "bronze box", "gold box", "platinum box"];
        for (int i = 0; i < boxes.Length; i++)
        {
            var milestone = at.Milestone(-414 + i * 124, 20, boxes[i], 96);
            milestone.Points.Text = $"{(i + 1) * 25}";
            milestone.Show(i == 0 ? Milestone.State.Claimed : i == 1 ? Milestone.State.Ready : Milestone.State.Ahead);
        }
        at.Stars(160, 34, 19).Show(3);
        at.Stars(160, -16, 19).Show(7);
        at.Stars(160, -66, 19).Show(14);
        at.Mark(300, 34);
        at.Mark(356, 34, out var many);
        many.Text = "12";
        at.Tag(450, 34, "NEW");
        string[] classes = ["saw", "pistol", "rifle"];
        for (int i = 0; i < classes.Length; i++)
            at.Picture($"class/{classes[i]}", 340 + i * 64, -34, 54, 54);
    }

    static void Cards(Node at)
    {
        at.Card(0, 20, 1016, 116);
        at.Cell(-446, 22, 94, 4, "saw weapon 4");
        at.Heading(-140, 46, 460, 27, "List row");
        at.Text(-140, 0, 460, 22, "second line");
        at.Button(ButtonColour.Green, 374, 22, 250, 96, out var text);
        text.Text = "Button";
        at.Mark(490, 66);
        string[] kinds = ["ready", "claimed", "violet", "pink", "blue", "red"];
        at.Halo(-430, -88, 152, 64);
        for (int i = 0; i < kinds.Length; i++)
            at.Card(-430 + i * 172, -88, 152, 64, kinds[i]).Node.Text(0, 0, 130, 20, kinds[i], Side.Middle);
    }

    static void Ribbons(Node at)
    {
        at.Ribbon(-310, 60, 320).Text = "Ribbon";
        at.Ribbon(-310, -50, 320, "blue").Text = "Defeat";
        at.Speech(90, 60, 330, 84, "Speech box");
        at.Hand(300, 90, 120);
        at.Discount(460, 50, "-30%");
        at.Well(40, -60, 200, 80);
        at.Glass(270, -60, 200, 80);
        at.Picture("capsule/gain", 450, -60, 130, 42).Node.Title(0, 0, 110, 20, "+1.25M");
    }

    static void Signs(Node at)
    {
        at.Counter("coin", -380, 40, 268, out var coins, out _);
        coins.Text = "12.5M";
        at.Counter("diamond", -80, 40, 236, out var diamonds, out _);
        diamonds.Text = "1,840";
        at.Counter("key", 190, 40, 200, out var keys, out _, hasPlus: false);
        keys.Text = "27";
        at.Shine(420, 20, 200, Tone.Hex("#FFB02E"));
        at.Icon("gold box", 420, 20, 120);
    }

    static void Frames(Node at)
    {
        for (int i = 0; i < 6; i++)
        {
            at.Picture($"frame/{i + 1}", -436 + i * 174, 70, 154, 90);
            at.Picture($"frame/{i + 1} light", -436 + i * 174, -40, 154, 90);
        }
    }
}
