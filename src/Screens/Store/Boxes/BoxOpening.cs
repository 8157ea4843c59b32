using System.Numerics;
using Art;
using Brast.UI;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>
/// A large box that trembles and bursts open over the whole screen, and throws out what is in it. A tap skips it.
/// </summary>
public sealed class BoxOpening : Component
{
    const float Middle = 40;
    const float BoxScale = 1.2f;

    /// <summary>Seconds from its card to the middle.</summary>
    const float Hop = 0.3f;
    const float HopHeight = 260;

    /// <summary>When the lid springs open.</summary>
    const float Burst = 0.58f;

    const float FlightTime = 0.35f;
    const float FlightStep = 0.05f;

    Sequence? flight;
    Action? ended;

    public required Puppet Box { get; init; }

    /// <summary>It leaks out in the colour of the best thing inside.</summary>
    public required Image Light { get; init; }
    public required IButton Ground { get; init; }
    public required Image[] Prizes { get; init; }

    public bool IsRunning => ended != null;

    public static BoxOpening In(Node parent)
    {
        const int Most = 7;
        const float Size = 170;
        var ground = parent.Ground();
        var light = ground.Node.Picture("light", 0, Middle, 1500, 1500);
        light.Blend = SKBlendMode.Plus;
        var box = ground.Node.Effect(BoxEffects.MakeOpening, 0, Middle, BoxScale);
        var prizes = Enumerable.Range(0, Most).Select(_ => ground.Node.Icon("coin", 0, 0, Size));
        ground.Node.Active = false;
        return ground.Node.Add(new BoxOpening { Box = box, Light = light, Ground = ground, Prizes = [.. prizes] });
    }

    /// <param name="card">Where the box lay.</param>
    /// <param name="kind">1 for the plainest box to 5.</param>
    /// <param name="prizes">The best one last.</param>
    /// <param name="quality">That of the best one, from 1.</param>
    public void Play(Node card, int kind, IEnumerable<Sprite> prizes, int quality, Action ended)
    {
        Light.Colour = Palette.Quality[Math.Clamp(quality, 1, Palette.Quality.Length) - 1].WithAlpha(200);
        Light.Node.Scale = new(0.2f);
        Light.Node.ScaleTo(1, Burst).Ease(Ease.InQuad);
        this.ended = ended;
        Node.Active = true;
        Box.Play($"lv.{kind}", loop: false, mix: 0);
        Throw([.. prizes.TakeLast(Prizes.Length)]);
        HopOut(card);
    }

    /// <summary>Goes on with what comes after it, at once.</summary>
    public void End()
    {
        flight?.Kill();
        Node.Active = false;
        var next = ended;
        ended = null;
        next?.Invoke();
    }

    protected override void Start()
    {
        Ground.onClick.AddListener(End);
        Box.Complete += _ => End();
    }

    /// <summary>In an arc, growing on the way.</summary>
    void HopOut(Node card)
    {
        var start = Node.ToLocal(card.ToWorld(Vector2.Zero));
        var end = new Vector2(0, Middle);
        flight!.Insert(0, Tweens.Value(0, 1, Hop, share =>
        {
            float height = 4 * HopHeight * share * (1 - share);
            Box.Node.Anchored = Vector2.Lerp(start, end, share) + new Vector2(0, height);
            Box.Node.Scale = new(0.5f + 0.5f * share);
        }));
    }

    /// <summary>They come to rest in an arc above the box; the best one last, larger and over the middle.</summary>
    void Throw(Sprite[] sprites)
    {
        const float Radius = 400;
        const float Between = 32;
        flight = Tweens.Sequence();
        int others = sprites.Length - 1;
        for (int i = 0; i < Prizes.Length; i++)
        {
            var prize = Prizes[i].Node;
            prize.Active = i < sprites.Length;
            if (!prize.Active)
                continue;
            Prizes[i].Sprite = sprites[i];
            prize.Anchored = new Vector2(0, Middle);
            prize.Scale = Vector2.Zero;
            prize.Angle = 0;
            if (i == others)
            {
                FlyBest(prize, Burst + others * FlightStep + 0.1f);
                continue;
            }
            // The middle is kept free.
            float place = i - (others - 1) / 2f;
            place += place < 0 || place == 0 && i % 2 == 0 ? -0.5f : 0.5f;
            var (across, up) = MathF.SinCos(place * Between * MathF.PI / 180);
            float start = Burst + i * FlightStep;
            var rest = new Vector2(across * Radius, Middle + up * Radius);
            flight.Insert(start, prize.AnchorTo(rest, FlightTime).Ease(Ease.OutBack));
            flight.Insert(start, prize.ScaleTo(1, FlightTime));
        }
        flight.For(Node);
    }

    void FlyBest(Node prize, float start)
    {
        const float High = 500;
        flight!.Insert(start, prize.AnchorTo(new(0, Middle + High), FlightTime).Ease(Ease.OutBack));
        flight.Insert(start, prize.ScaleTo(1.5f, FlightTime).Ease(Ease.OutBack));
        flight.Insert(start, prize.TurnBy(-360, FlightTime + 0.1f));
    }
}
