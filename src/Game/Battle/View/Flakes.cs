using System.Numerics;
using Art;
using Host;

namespace Marrowfel;

/// <summary>Rain, snow and whatever else is in the air. Where each one is follows from the time alone.</summary>
sealed class Flakes : Graphic
{
    const float Width = 1180;
    const float Tumble = 3;

    (Vector2 At, float Size, float Phase)[] flakes = [];
    float time;

    public required Weather Weather { get; init; }
    public required Sprite Sprite { get; init; }

    protected override void Created()
    {
        var random = new Random(3);
        flakes = new (Vector2, float, float)[Weather.Count];
        for (int i = 0; i < flakes.Length; i++)
            flakes[i] = (
                new Vector2(random.NextSingle() * Width, random.NextSingle() * Weather.Height),
                0.45f + 0.75f * random.NextSingle(), random.NextSingle() * MathF.Tau);
    }

    protected override void Update(float dt) => time += dt;

    public override void Paint(Painter painter)
    {
        var place = painter.Place(Node);
        float lean = Weather.Fall > Weather.Sway * 4 ? MathF.Atan2(Weather.Wind, Weather.Fall) : 0;
        var turn = Matrix3x2.CreateRotation(lean);
        for (int i = 0; i < flakes.Length; i++)
        {
            var (start, size, phase) = flakes[i];
            // Larger ones are nearer and pass by faster.
            float way = time * size;
            float x = start.X + Weather.Wind * way + Weather.Sway * MathF.Sin(time + phase);
            float y = start.Y - Weather.Fall * way + Weather.Sway * MathF.Cos(time * 0.7f + phase);
            var at = new Vector2(Wrap(x, Width) - Width / 2, Wrap(y, Weather.Height));
            float shine = Weather.Blinks ? MathF.Max(0, MathF.Sin(time * 1.7f + phase * 3)) : 1;
            if (Weather.Tumbles)
                turn = Matrix3x2.CreateScale(1, MathF.Cos(time * Tumble + phase))
                    * Matrix3x2.CreateRotation(phase + time * size);
            var flake = Matrix3x2.CreateScale(size * Weather.Size) * turn * Matrix3x2.CreateTranslation(at) * place;
            var tint = Weather.Tints[i % Weather.Tints.Length];
            painter.Draw(Sprite, flake, tint.WithAlpha((byte)(255 * shine)));
        }
    }

    static float Wrap(float value, float length) => value - MathF.Floor(value / length) * length;
}
