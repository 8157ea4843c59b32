using System.Numerics;
using Host;
using SkiaSharp;

namespace Marrowfel;

/// <summary>Stars that twinkle, each in its own time.</summary>
public sealed class Stars : Graphic
{
    const int Count = 90;
    const float Width = 1080;
    const float Height = 1300;

    readonly (Vector2 At, float Size, float Beat)[] stars = Scatter();
    float time;

    public required Sprite Sprite { get; init; }

    protected override void Update(float dt) => time += dt;

    public override void Paint(Painter painter)
    {
        var place = painter.Place(Node);
        foreach (var (at, size, beat) in stars)
        {
            float shine = 0.6f + 0.4f * MathF.Sin(time * beat + at.X);
            var star = Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(at) * place;
            painter.Draw(Sprite, star, SKColors.White.WithAlpha((byte)(255 * shine)));
        }
    }

    static (Vector2 At, float Size, float Beat)[] Scatter()
    {
        var random = new Random(7);
        return [.. Enumerable.Range(0, Count).Select(_ => (
            new Vector2((random.NextSingle() - 0.5f) * Width, 560 + random.NextSingle() * Height),
            0.26f + 0.5f * MathF.Pow(random.NextSingle(), 4), 0.5f + random.NextSingle() * 2))];
    }
}
