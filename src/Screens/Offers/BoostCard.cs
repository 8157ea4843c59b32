using System.Numerics;
using Art;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A boost: its flask is full while it runs, and the time stands where the button was.</summary>
public sealed class BoostCard : Component
{
    const float Width = 296;
    const float Height = 630;
    const float FlaskY = 130;

    public required Image Ground { get; init; }
    public required Node Halo { get; init; }
    public required Image Flask { get; init; }
    public required Image[] Sparks { get; init; }
    public required Label Name { get; init; }
    public required Label Value { get; init; }
    public required Label Level { get; init; }
    public required Image Bar { get; init; }
    public required Label Breaks { get; init; }
    public required IButton Button { get; init; }
    public required Label ButtonText { get; init; }
    public required Label Time { get; init; }

    int shownSeconds = -1;

    /// <param name="icon">What the boost raises.</param>
    /// <param name="place">The place in the game, for reports.</param>
    public static BoostCard In(Node parent, float x, float y, string icon, string place)
    {
        var halo = parent.Halo(x, y, Width, Height).Node;
        var ground = parent.Card(x, y, Width, Height);
        var card = ground.Node;
        card.Shine(0, FlaskY, 300, Palette.Gold.WithAlpha(100));
        card.Icon("boosts", 0, FlaskY, 220).IsGrey = true;
        var flask = card.Icon("boosts", 0, FlaskY, 220);
        flask.Filling = Filling.Bottom;
        card.Icon(icon, 62, 62, 100);
        var value = card.Heading(0, -30, Width - 14, 32, side: Side.Middle);
        value.Colour = Palette.Gain;
        var bar = card.Bar(0, -132, 250, 34, "blue", out var breaks);
        var button = card.Button(ButtonColour.Sponsor, 0, -232, 260, 112, out var buttonText, "video", 32);
        button.Node.Add(new VideoButton { Place = place });
        var sparks = Enumerable.Range(0, 3).Select(_ => card.Icon(icon, 0, FlaskY, 72)).ToArray();
        foreach (var spark in sparks)
            spark.Node.Active = false;
        return card.Add(new BoostCard
        {
            Ground = ground,
            Halo = halo,
            Flask = flask,
            Sparks = sparks,
            Name = card.Heading(0, 276, Width - 26, 32, side: Side.Middle),
            Value = value,
            Level = card.Text(0, -88, 250, 22, side: Side.Middle),
            Bar = bar,
            Breaks = breaks,
            Button = button,
            ButtonText = buttonText,
            Time = card.Clock(0, -232, 272, 26, isOnCream: true),
        });
    }

    /// <param name="breaks">Those that count towards the next level.</param>
    public void ShowLevel(int level, int breaks, int needed)
    {
        Level.Text = $"{I18n.GetText("Equip_text_level")} {level}";
        Bar.Fill = MathF.Min(1, (float)breaks / needed);
        Breaks.Text = $"{Math.Min(breaks, needed)}/{needed}";
    }

    /// <summary>May be called every frame.</summary>
    public void ShowTime(int seconds)
    {
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        bool isRunning = seconds > 0;
        Halo.Active = isRunning;
        Ground.Sprite = Kit.Sprite(isRunning ? "card/ready" : "card");
        Flask.Node.Active = isRunning;
        Button.Node.Active = !isRunning;
        Time.Node.Parent!.Active = isRunning;
        Time.Text = isRunning ? Written.Duration(seconds) : "";
    }

    /// <summary>The flask fills, and three sparks fly up to the heroes.</summary>
    public void Pour()
    {
        Tweens.Value(0, 1, 0.6f, part => Flask.Fill = part).Ease(Ease.OutSine).For(Node);
        for (int i = 0; i < Sparks.Length; i++)
        {
            var spark = Sparks[i].Node;
            spark.Active = true;
            spark.Anchored = new Vector2(0, FlaskY);
            spark.Alpha = 1;
            float start = 0.5f + i * 0.12f;
            Tweens.Sequence()
                .Insert(start, spark.AnchorTo(new((i - 1) * 130, FlaskY + 520), 0.7f).Ease(Ease.OutSine))
                .Insert(start + 0.35f, spark.FadeTo(0, 0.35f))
                .For(spark)
                .Then(() => spark.Active = false);
        }
    }
}
