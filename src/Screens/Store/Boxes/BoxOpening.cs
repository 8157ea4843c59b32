using System.Numerics;
using Art;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// A large box that trembles and bursts open over the whole screen, and throws out what is in it. A tap skips it.
/// </summary>
public sealed class BoxOpening : Component
{
    const float Middle = 40;
    const float BoxScale = 1.2f;

    /// <summary>When the lid springs open.</summary>
    const float Burst = 0.58f;

    const float FlightTime = 0.35f;
    const float FlightStep = 0.05f;

    Sequence? flight;
    Action? ended;

    public required Puppet Box { get; init; }
    public required IButton Ground { get; init; }
    public required Image[] Prizes { get; init; }

    public bool IsRunning => ended != null;

    public static BoxOpening In(Node parent)
    {
        const int Most = 7;
        const float Size = 170;
        var ground = parent.Ground();
        ground.Node.Shine(0, Middle, 1500, Palette.Gold.WithAlpha(90));
        var box = ground.Node.Effect(BoxEffects.MakeOpening, 0, Middle, BoxScale);
        var prizes = Enumerable.Range(0, Most).Select(_ => ground.Node.Icon("coin", 0, 0, Size));
        ground.Node.Active = false;
        return ground.Node.Add(new BoxOpening { Box = box, Ground = ground, Prizes = [.. prizes] });
    }

    /// <param name="kind">1 for the plainest box to 5.</param>
    public void Play(int kind, IEnumerable<Sprite> prizes, Action ended)
    {
        this.ended = ended;
        Node.Active = true;
        Box.Play($"lv.{kind}", loop: false, mix: 0);
        Throw([.. prizes.Take(Prizes.Length)]);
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

    /// <summary>They come to rest in an arc above the box.</summary>
    void Throw(Sprite[] sprites)
    {
        const float Radius = 430;
        const float Between = 27;
        flight = Tweens.Sequence();
        for (int i = 0; i < Prizes.Length; i++)
        {
            var prize = Prizes[i].Node;
            prize.Active = i < sprites.Length;
            if (!prize.Active)
                continue;
            Prizes[i].Sprite = sprites[i];
            prize.Anchored = new Vector2(0, Middle);
            prize.Scale = Vector2.Zero;
            var (across, up) = MathF.SinCos((i - (sprites.Length - 1) / 2f) * Between * MathF.PI / 180);
            var place = new Vector2(across * Radius, Middle + up * Radius);
            float start = Burst + i * FlightStep;
            flight.Insert(start, prize.AnchorTo(place, FlightTime).Ease(Ease.OutBack));
            flight.Insert(start, prize.ScaleTo(1, FlightTime));
        }
        flight.For(Node);
    }
}
