using System.Numerics;
using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>A ring of light that runs down somebody who has risen, and from the ground out to both sides.</summary>
public sealed class LevelLight : Component
{
    const float FallTime = 0.3f;
    const float SpreadTime = 0.4f;

    Sequence? run;

    public required Node Ring { get; init; }

    /// <summary>How far above the ground it begins.</summary>
    public required float Height { get; init; }

    /// <summary>The ground is at the point.</summary>
    public static LevelLight In(Node parent, float x, float y, float width, float height)
    {
        var place = parent.Box(x, y, 0, 0, "level");
        var ring = place.Picture("light", 0, 0, width, width * 0.26f);
        (ring.Colour, ring.Blend) = (Palette.Sun, SKBlendMode.Plus);
        ring.Node.Alpha = 0;
        return place.Add(new LevelLight { Ring = ring.Node, Height = height });
    }

    /// <summary>Levels follow each other quickly; each begins anew.</summary>
    public void Run()
    {
        run?.Kill();
        Ring.Anchored = new(0, Height);
        Ring.Scale = new(0.7f, 1);
        Ring.Alpha = 1;
        run = Tweens.Sequence()
            .Append(Ring.AnchorTo(default, FallTime).Ease(Ease.InSine))
            .Append(Ring.ScaleTo(new Vector2(3, 0.7f), SpreadTime).Ease(Ease.OutQuad))
            .Join(Ring.FadeTo(0, SpreadTime));
    }
}
