/*
 * Builds the main screen and animates coins from the battle into the counter. Template lays out
 * the nodes and fills the fields, and Start then wires the settings and task buttons to UIs.Show.
 * World passes Drop to the battle as a callback; Drop plays the hop in the battle field, and Fly
 * moves each coin to the canvas and raises the count when it arrives.
 */
using System.Numerics;

using Host;
using SkiaSharp;
namespace Preview;

/// Resources above, buttons below. Coins from the battle land here.
public sealed class Hud : Component
{
    /// <summary>
    /// The starting count must agree with the text set in Template, since the label is rewritten
    /// only when a coin lands.
    /// </summary>
    public Label coinText = null!; public Node coinIcon = null!; public IButton taskBut = null!, settingBtn = null!; public Sheet Sheet = null!; int coins = 12480;

    public static Hud Template(Sheet battle)
    {
        var n = new Node("Hud") { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One }; var h = n.Add(new Hud { Sheet = battle });
        var wall = n.Picture("white", 0, -30, 0, -30); (wall.Colour, wall.Catches) = (new(0x38, 0x34, 0x78), true); (wall.Node.AnchorMin, wall.Node.AnchorMax, wall.Node.Pivot, wall.Node.Anchored) = (default, new(1, .5f), new(.5f, 1), new(0, -34));
        // The centre lies at 960 - 990 - 366 = -396, so with half of 732 added the top edge is at
        // -30, just below the middle of the screen.
        var cabinet = n.Picture("cabinet", 0, 0, 1080, 732); cabinet.Node.Anchored = new(0, 960 - 990 - 366); cabinet.Catches = true;
        var top = n.Box(0, 0, 1080, 120, "top"); top.AnchorMin = top.AnchorMax = new(.5f, 1); top.Anchored = new(0, -72);
        (h.coinText, h.coinIcon) = Pill(-360, 260, "coin"); h.coinText.Text = "12480"; Pill(-60, 210, "gem").Item1.Text = "840"; Pill(200, 190, "battery").Item1.Text = "27";
        h.settingBtn = top.Button("gear", 460, 0, 100, 100);
        n.Title(0, 770, 600, 44, "Stage 12-5"); var bar = n.Bar(0, 704, 420, "orange"); bar.Fill = .7f;
        n.Button("button/blue", -345, -620, 190, 104, out var auto, 30); auto.Text = "Auto"; n.Button("button/green", 0, -616, 430, 148, out var spin, 58); spin.Text = "SPIN"; n.Button("button/orange", 345, -620, 190, 104, out var five, 38); five.Text = "x5";
        string[] icons = ["icon/gem", "icon/key", "icon/coin", "icon/chest", "icon/stone"], names = ["Shop", "Heroes", "Battle", "Bag", "Dungeon"];
        var foot = n.Picture("white", 0, -860, 3000, 204); foot.Colour = Ink.Line; foot.Catches = true;
        // Places run from x = -432 to 432 in steps of 216. Index 2 is the current page, drawn
        // orange, taller and with a larger icon.
        for (int i = 0; i < 5; i++) { bool on = i == 2; float x = (i - 2) * 216; var b = n.Button(on ? "button/orange" : "button/violet", x, on ? -846 : -862, 206, on ? 206 : 176); float s = on ? 124 : 100; b.Node.Picture(icons[i], 0, 26, s, s); b.Node.Title(0, on ? -62 : -52, 176, 26, names[i]); }
        h.taskBut = n.Button("list", 462, 560, 120, 120); h.taskBut.Node.Title(0, -62, 140, 24, "Tasks"); h.taskBut.Node.Picture("dot", 44, 46, 40, 40);
        return h;

        (Label, Node) Pill(float x, float w, string icon)
        { var p = top.Picture("pill", x, 0, w, 56); return (p.Node.Title(24, 2, w - 70, 27), p.Node.Picture("icon/" + icon, -w / 2 + 10, 2, 84, 84).Node); }
    }

    /// <summary>
    /// The number is the canvas layer the panel is put on.
    /// </summary>
    protected override void Start() { settingBtn.onClick.AddListener(() => UIs.Show<SettingPanel>(3)); taskBut.onClick.AddListener(() => UIs.Show<TaskPanel>(1)); }

    /// Three coins hop out of a battle unit, then fly to the counter. They start in the battle's space and end in the canvas.
    public void Drop(Vector2 world)
    {
        for (int i = 0; i < 3; i++)
        {
            var c = new Node("coin") { Position = new(world, -5), Scale = new(Battle.Unit * .34f) }.Under(Stage.Field); c.Add(new Image { Sprite = Sheet["coin"] });
            // For i = 0, 1, 2 the sideways offsets are -0.5, 0.1 and 0.7 and the heights 0.7, 1.2
            // and 0.95. The middle coin also lands 0.15 lower, so the three do not move as one.
            float side = (i - 1) * .6f + .1f, high = .7f + (i * 2 % 3) * .25f, y = world.Y - .55f - i % 2 * .15f;
            // Up, down, a small bounce and a second landing take 0.64 seconds. The growing wait
            // then sends the coins off 0.07 seconds apart.
            Tweens.Sequence().Append(c.MoveTo(new(world.X + side * .6f, world.Y + high, -5), .2f)).Append(c.MoveTo(new(world.X + side, y, -5), .24f).Ease(Ease.InQuad)).Append(c.MoveTo(new(world.X + side * 1.15f, y + .25f, -5), .1f)).Append(c.MoveTo(new(world.X + side * 1.25f, y, -5), .1f).Ease(Ease.InQuad))
                .Wait(.12f + i * .07f).Call(() => Fly(c));
        }
    }

    void Fly(Node coin)
    {
        coin.Under(Stage.Canvas(2), stay: true);                // same place and size on the screen, now above the interface
        // The goal is read at take-off, after the coin has changed its parent, so both places are
        // in the canvas's space.
        var goal = coinIcon.WorldPosition; coin.FlyTo(new(goal.X, goal.Y), .5f).Ease(Ease.InBack).Then(() =>
        {
            // The count rises on landing, 15 for each coin and so 45 for a full drop.
            coin.Destroy(); coins += 15; coinText.Text = coins.ToString(); Sounds.Play("Se_coin");
            coinIcon.Scale = new(1.3f); coinIcon.ScaleTo(1, .18f);
        });
    }
}
