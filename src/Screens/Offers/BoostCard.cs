using System.Numerics;
using Art;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A boost: its helper is awake while it runs, and the time stands where the button was.</summary>
public sealed class BoostCard : Component
{
    const float Width = 296;
    const float Height = 630;
    const float SignY = 130;

    /// <summary>From here on the helper shows what it has learnt.</summary>
    const int GrownLevel = 2;

    public required Image Ground { get; init; }
    public required Node Halo { get; init; }
    public required Image Sign { get; init; }

    /// <summary>What the boost raises: "coin", "attack", "health".</summary>
    public required string Gift { get; init; }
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
    int level;

    /// <param name="icon">What the boost raises.</param>
    /// <param name="place">The place in the game, for reports.</param>
    public static BoostCard In(Node parent, float x, float y, string icon, string place)
    {
        var halo = parent.Halo(x, y, Width, Height).Node;
        var ground = parent.Card(x, y, Width, Height);
        var card = ground.Node;
        card.Shine(0, SignY, 300, Palette.Gold.WithAlpha(100));
        var sign = card.Icon($"boost {icon} 0", 0, SignY, 220);
        var value = card.Heading(0, -30, Width - 14, 32, side: Side.Middle);
        value.Colour = Palette.Gain;
        var bar = card.Bar(0, -132, 250, 34, "blue", out var breaks);
        var button = card.Button(ButtonColour.Sponsor, 0, -232, 260, 112, out var buttonText, "video", 32);
        button.Node.Add(new VideoButton { Place = place });
        var sparks = Enumerable.Range(0, 3).Select(_ => card.Icon(icon, 0, SignY, 72)).ToArray();
        foreach (var spark in sparks)
            spark.Node.Active = false;
        return card.Add(new BoostCard
        {
            Ground = ground,
            Halo = halo,
            Sign = sign,
            Gift = icon,
            Sparks = sparks,
            Name = card.Heading(0, 276, Width - 26, 32, side: Side.Middle),
            Value = value,
            Level = card.Text(0, -88, 250, 22, side: Side.Middle),
            Bar = bar,
            Breaks = breaks,
            Button = button,
            ButtonText = buttonText,
            Time = card.Clock(0, -232, 284, 24, isOnCream: true),
        });
    }

    /// <param name="breaks">Those that count towards the next level.</param>
    public void ShowLevel(int level, int breaks, int needed)
    {
        this.level = level;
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
        int step = !isRunning ? 0 : level < GrownLevel ? 1 : 2;
        Sign.Sprite = Kit.Sprite($"icon/boost {Gift} {step}");
        Button.Node.Active = !isRunning;
        Time.Node.Parent!.Active = isRunning;
        Time.Text = isRunning ? Written.Duration(seconds) : "";
    }

    /// <summary>The helper jumps up, and three sparks fly to the heroes.</summary>
    public void Wake()
    {
        Sign.Node.Pulse(1.3f);
        for (int i = 0; i < Sparks.Length; i++)
        {
            var spark = Sparks[i].Node;
            spark.Active = true;
            spark.Anchored = new Vector2(0, SignY);
            spark.Alpha = 1;
            float start = 0.5f + i * 0.12f;
            Tweens.Sequence()
                .Insert(start, spark.AnchorTo(new((i - 1) * 130, SignY + 520), 0.7f).Ease(Ease.OutSine))
                .Insert(start + 0.35f, spark.FadeTo(0, 0.35f))
                .For(spark)
                .Then(() => spark.Active = false);
        }
    }
}
