using Art;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The pieces that make up the main screen: counters, side buttons, hero cards, slot machine, the foot.
/// </summary>
public sealed class HudPage : Page
{
    public override void Build(Stage stage)
    {
        Interface.Sheet.Make(stage.PixelsPerUnit);
        HeroPictures.Sheet.Make(stage.PixelsPerUnit);
        var page = stage.Canvas(0);
        page.Fade(Tone.Hex("#3E9DF5"), false, 0, 500, 1080, 920);
        Top(page);
        Heroes(page.Box(0, 250, 0, 0));
        Machine(page);
        Foot(page);
    }

    static void Top(Node page)
    {
        page.Counter("coin", -358, 903, 268, out var coins, out _);
        coins.Text = "12.5M";
        page.Counter("diamond", -54, 903, 236, out var diamonds, out _);
        diamonds.Text = "1,840";
        page.IconButton(ButtonColour.Violet, "settings", 460, 902, 84);
        var column = page.SideColumn(-462, 750);
        var welfare = column.SideButton("welfare");
        welfare.Text.Text = "Welfare";
        welfare.Mark.Active = true;
        column.SideButton("recruit").Text.Text = "Recruit";
        page.Title(0, 800, 500, 36, "Chapter 12");
    }

    static void Heroes(Node at)
    {
        for (int i = 0; i < 3; i++)
        {
            var hero = Art.Heroes.All[i + 5];
            var card = at.HeroCard(-350 + i * 350, 0, 332, 268, i == 2 ? 6 : i + 3);
            card.Portrait.Sprite = HeroPictures.Sheet[$"hero {hero.Id}"];
            card.Name.Text = hero.Name;
            card.Level.Text = "Lv.44";
            card.Power.Text = "14.1K";
            card.Stars.Show(i * 4 + 1);
        }
    }

    static void Machine(Node page)
    {
        page.Page(-480, 660, "violet");
        var machine = page.Picture("machine", 0, -443, 1032, 322).Node;
        string[] symbols = ["coin", "vault", "diamond"];
        for (int i = 0; i < 3; i++)
        {
            var reel = machine.Picture("machine/reel", -306 + i * 306, 1, 292, 236).Node;
            reel.Icon(symbols[i], 0, 0, 174);
            reel.Picture("machine/glass", 0, 0, 292, 236);
            if (i == 1)
                reel.Picture("machine/win", 0, 0, 292, 236);
        }
        machine.Lamps();
        page.PriceButton(ButtonColour.Green, 0, -684, 412, 148, out var spin, out var price, out _, "energy", 46);
        spin.Text = "SPIN";
        price.Text = "5";
        page.Glass(-371, -684, 290, 112);
        page.IconButton(ButtonColour.Blue, "minus", -462, -684, 92, 0.5f);
        page.IconButton(ButtonColour.Blue, "plus", -280, -684, 92, 0.5f);
        page.Title(-371, -684, 84, 36, "x5").Colour = Palette.Sun;
        page.Button(ButtonColour.Violet, 372, -684, 280, 100, out var auto, "again");
        auto.Text = "Auto";
    }

    static void Foot(Node page)
    {
        page.Foot(0, -880, 1080, 160);
        string[] icons = ["gold box", "tower", "attack", "helmet", "heroes"];
        string[] names = ["Shop", "Dungeon", "Battle", "Gear", "Heroes"];
        for (int i = 0; i < icons.Length; i++)
        {
            var tab = page.FootTab(icons[i], -432 + i * 216, -960, 206, 152);
            tab.Text.Text = names[i];
            tab.Mark.Active = i is 0 or 4;
            tab.Number.Text = i == 0 ? "12" : "!";
            if (i == 2)
                tab.Choose(true);
        }
    }
}
