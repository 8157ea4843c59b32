using SkiaSharp;

namespace Art;

/// <summary>Explosions, smoke and dust: balls that fly out, cool down and shrink away.</summary>
static class Bursts
{
    static readonly SKColor[] Fire =
        [Tone.Hex("#FFF3B8"), Tone.Hex("#FFC23A"), Tone.Hex("#FF6B2E"), Tone.Hex("#8A5A8E"), Tone.Hex("#C9C3DA")];
    static readonly SKColor[] Energy =
        [Tone.Hex("#FFFFFF"), Tone.Hex("#A8F8FF"), Tone.Hex("#4FB8FF"), Tone.Hex("#6A5AC8"), Tone.Hex("#B8B0E8")];
    static readonly SKColor[] Smoke = [Tone.Hex("#FFFFFF"), Tone.Hex("#EFE9F8"), Tone.Hex("#D8D0E8")];
    static readonly SKColor[] Dust = [Tone.Hex("#FFF0D8"), Tone.Hex("#F0D8B4"), Tone.Hex("#D8BC9C")];

    public static void Add()
    {
        BattleSprites.Add("explosion", 0.5f, 10, 190, (pen, share) => Explode(pen, share, Fire), 0.6f);
        BattleSprites.Add("energy burst", 0.5f, 10, 190, (pen, share) => Explode(pen, share, Energy), 0.6f);
        BattleSprites.Add("smoke", 0.4f, 8, 110, (pen, share) => Puffs(pen, share, Smoke, 360, 58));
        BattleSprites.Add("dust", 0.4f, 8, 110, (pen, share) => Puffs(pen, share, Dust, 180, 70));
    }

    /// <summary>A white flash for the first fifth, then eight balls that fly out and three in the middle.</summary>
    static void Explode(Pen pen, float share, SKColor[] heat)
    {
        float spread = 1 - MathF.Pow(1 - share, 3);
        pen.Glow(0, 0, 60 + 100 * spread, heat[1], 0.85f * (1 - share));
        pen.Compose(() =>
        {
            for (int i = 0; i < 11; i++)
            {
                bool isCore = i > 7;
                var (sin, cos) = MathF.SinCos(i * 0.785f + i * 37 % 10 * 0.05f);
                float speed = isCore ? 0.25f : 0.85f + i * 53 % 10 * 0.04f;
                float radius = (isCore ? 44 : 27 + i * 29 % 10 * 1.2f) * MathF.Min(1, share * 7 + 0.3f) * Shrink(share);
                if (radius > 2)
                    Ball(
                        pen, cos * 78 * spread * speed, sin * 66 * spread * speed - 26 * share * share, radius,
                        Pick(heat, share * (isCore ? 0.85f : 1.1f)));
            }
        });
        if (share < 0.22f)
        {
            float size = 1 - share * 3;
            pen.Star(0, 0, 108 * size, 36 * size, heat[1], Look.Mark, 8);
            pen.Star(0, 0, 80 * size, 27 * size, SKColors.White, Look.Mark, 8);
        }
    }

    static void Puffs(Pen pen, float share, SKColor[] tones, float spread, float reach) => pen.Compose(() =>
    {
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos((180 + spread * i / 6.5f) * MathF.PI / 180);
            float way = reach * MathF.Sqrt(share) * (0.8f + i * 41 % 10 * 0.03f);
            float radius = (15 + i * 31 % 10 * 0.9f) * MathF.Min(1, share * 5 + 0.4f) * Shrink(share);
            if (radius > 1.5f)
                Ball(pen, cos * way, sin * way * 0.7f - 14 * share, radius, Pick(tones, share));
        }
    });

    static float Shrink(float share) => 1 - MathF.Pow(MathF.Max(0, share - 0.25f) / 0.75f, 1.6f);

    static void Ball(Pen pen, float x, float y, float radius, SKColor colour) =>
        pen.Disc(x, y, radius, colour, new Look { Depth = radius * 0.34f, Rim = radius * 0.14f, BackLight = 0 });

    static SKColor Pick(SKColor[] tones, float share)
    {
        float place = Math.Clamp(share, 0, 0.999f) * (tones.Length - 1);
        int index = (int)place;
        return Tone.Mix(tones[index], tones[index + 1], place - index);
    }
}
