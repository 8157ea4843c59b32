using Art;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>Every piece of the interface in every state.</summary>
public sealed class KitPage : Page
{
    public override void Build(Stage stage)
    {
        Interface.Sheet.Make(stage.PixelsPerUnit);
        var page = stage.Canvas(0).Cover("kit");
        page.Picture("page/cream", 0, 0, 1080, 1920);
        Buttons(page.Box(0, 770, 1080, 320));
        Cells(page.Box(0, 560, 1080, 130));
        Tabs(page.Box(0, 420, 1080, 90));
        Bars(page.Box(0, 300, 1080, 120));
        Rows(page.Box(0, 120, 1080, 130));
        Signs(page.Box(0, -60, 1080, 130));
        Heroes(page.Box(0, -300, 1080, 300));
        Machine(page.Box(0, -640, 1080, 330));
    }

    static void Buttons(Node at)
    {
        at.Button(ButtonColour.Green, -360, 100, 300, 130, out var main).Node.Name = "main";
        main.Text = "Main";
        at.Button(ButtonColour.Blue, -80, 100, 220, 110, out var second);
        second.Text = "Second";
        at.Button(ButtonColour.Orange, 160, 100, 220, 110, out var offer);
        offer.Text = "Offer";
        at.Button(ButtonColour.Sponsor, 400, 100, 220, 110, out var video, "video");
        video.Text = "Video";
        at.PriceButton(ButtonColour.Green, -380, -40, 260, 98, out var level, out var price, out _);
        level.Text = "Level up";
        price.Text = "18.2K";
        at.Button(ButtonColour.Green, -130, -40, 200, 98, out var cost, "diamond", 36);
        cost.Text = "210";
        at.Button(ButtonColour.Grey, 90, -40, 200, 98, out var locked);
        locked.Text = "Locked";
        at.IconButton(ButtonColour.Violet, "settings", 260, -40, 96);
        at.CloseButton(370, -40);
        at.IconButton(ButtonColour.Blue, "plus", 472, -40, 80, 0.5f);
    }

    static void Cells(Node at)
    {
        string[] icons = ["coin", "battery", "diamond", "stone", "key", "diamond box", "bag"];
        for (int i = 0; i < icons.Length; i++)
        {
            var cell = at.Cell(-445 + i * 148, 0, 124, Math.Min(i + 1, 6), icons[i], $"x{(i + 1) * 5}");
            cell.Chosen.Active = i == 0;
            cell.Claimed.Active = i == 1;
            cell.Locked.Active = i == 6;
        }
    }

    static void Tabs(Node at)
    {
        string[] icons = ["heroes", "bag", "album"];
        string[] names = ["Chosen", "Other", "Other"];
        at.Page(-50, 20);
        for (int i = 0; i < icons.Length; i++)
        {
            var tab = at.Tab(-400 + i * 226, -40, 218, 74, icons[i]);
            tab.Text.Text = names[i];
            tab.Mark.Active = i == 1;
            tab.Choose(i == 0);
        }
        at.Switch(280, 10).Show(true, "On");
        at.Switch(444, 10).Show(false, "Off");
    }

    static void Bars(Node at)
    {
        at.Bar(-280, 30, 460, 36, "blue", out var number).Fill = 0.6f;
        number.Text = "45/50";
        at.Bar(-280, -30, 460, 26, "yellow").Fill = 0.55f;
        at.Bar(60, 30, 160, 12, "green").Fill = 0.8f;
        at.Bar(60, -10, 160, 12, "red").Fill = 0.4f;
        at.Bar(60, -44, 160, 26, "orange").Fill = 0.02f;
        at.Clock(300, 30, 230, 24).Text = "06:21:08";
        at.Clock(300, -30, 230, 24, isOnCream: true).Text = "06:21:08";
        at.Stars(440, 30, 19).Show(3);
        at.Stars(440, -20, 19).Show(7);
    }

    static void Rows(Node at)
    {
        at.Card(0, 0, 1016, 116);
        at.Cell(-448, 0, 94, 4, "attack");
        at.Heading(-140, 26, 460, 27, "List row");
        at.Text(-140, -22, 460, 22, "second line");
        at.Button(ButtonColour.Green, 370, 0, 260, 96, out var text);
        text.Text = "Button";
        at.Mark(490, 44);
        at.Mark(150, 0, out var many);
        many.Text = "12";
        at.Tag(60, 0, "NEW");
    }

    static void Signs(Node at)
    {
        at.Ribbon(-300, 0, 360).Text = "Ribbon";
        at.Speech(120, 10, 330, 84, "Speech box");
        at.Hand(330, 40, 110);
        at.Discount(470, 10, "-30%");
        at.Picture("class/saw", 380, -40, 52, 52);
    }

    static void Heroes(Node at)
    {
        for (int i = 0; i < 3; i++)
        {
            var card = at.HeroCard(-350 + i * 350, 0, 332, 268, i == 2 ? 6 : i + 3);
            card.Name.Text = "Juniper";
            card.Level.Text = "Lv.44";
            card.Power.Text = "14.1K";
            card.Stars.Show(i * 4 + 1);
        }
    }

    static void Machine(Node at)
    {
        at.Picture("machine", 0, 0, 1032, 322);
        string[] symbols = ["coin", "vault", "diamond"];
        for (int i = 0; i < 3; i++)
        {
            var reel = at.Picture("machine/reel", -306 + i * 306, 1, 292, 236).Node;
            reel.Icon(symbols[i], 0, 0, 174);
            reel.Picture("machine/glass", 0, 0, 292, 236);
            if (i == 1)
                reel.Picture("machine/win", 0, 0, 292, 236);
        }
        for (int i = 0; i < 6; i++)
        {
            at.Picture(i % 2 == 0 ? "machine/light" : "machine/light off", -496, 109 - i * 44, 16, 16);
            at.Picture(i % 2 == 1 ? "machine/light" : "machine/light off", 496, 109 - i * 44, 16, 16);
        }
    }
}
