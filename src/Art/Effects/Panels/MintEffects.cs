using Host;
using SkiaSharp;

namespace Art;

/// <summary>The furnace of the coin exchange: diamonds jump in at the top, coins leave through the spout.</summary>
public static class MintEffects
{
    /// <summary>How hot it burns when a trade is worth this many times the usual.</summary>
    sealed record Heat(string Clip, float Luck, SKColor Flame, SKColor Core, float Size, int Coins)
    {
        public string Fire => $"fire {Clip}";
        public string Top => $"top {Clip}";
    }

    const float Round = 1.2f;
    const int Diamonds = 3;
    const float FirstCoin = 0.14f;
    const float CoinPause = 0.05f;

    /// <summary>Of a fire that fits into the mouth.</summary>
    const float Widest = 0.84f;

    /// <summary>The lower edge of the mouth, on which the fire stands.</summary>
    const float Grate = 75;

    static readonly SKColor Iron = Tone.Hex("#6A63A8");

    static readonly Heat[] Heats =
    [
        new("x1", 1, Tone.Hex("#F0502E"), Tone.Hex("#FFB03A"), 0.7f, 4),
        new("x1.5", 1.5f, Tone.Hex("#FF8A2A"), Tone.Hex("#FFE36A"), 0.9f, 6),
        new("x2", 2, Tone.Hex("#FFC23A"), Tone.Hex("#FFFBE0"), 1.05f, 8),
        new("x3", 3, Tone.Hex("#3FB4FF"), Tone.Hex("#F0FCFF"), 1.2f, 10),
    ];

    /// <summary>Clip "idle", and one for each heat, which <see cref="ClipFor"/> names.</summary>
    public static Figure Make()
    {
        var effect = new EffectBuilder("Mint", 1)
            .Picture("glow", 190, pen => pen.Glow(0, 0, 180, Tone.Hex("#FFB03A"), 0.9f))
            .Picture("hopper", 90, pen => pen.Compose(() => pen.Oval(0, 0, 66, 15, Icon.Dark, Look.Flat)));
        foreach (var heat in Heats)
            effect.Picture(heat.Top, 60, pen => Fire(pen, heat));
        effect
            .Picture("diamond", 100, pen => Currencies.Diamond(pen), Diamonds)
            .Picture("furnace", 170, Furnace)
            .Picture("coin", 40, pen => pen.Compose(() => Currencies.Coin(pen, 0, 0, 28)), Heats[^1].Coins);
        foreach (var heat in Heats)
            effect.Picture(heat.Fire, 60, pen => Fire(pen, heat));
        effect.Skin("default").Clip("idle", Round, [.. Burn(Heats[0], 0)]);
        foreach (var heat in Heats)
            effect.Clip(heat.Clip, Round, [.. Burn(heat, heat.Luck), .. Trade(heat)]);
        return effect.Build();
    }

    public static string ClipFor(float luck) => Heats.Last(heat => heat.Luck <= luck || heat == Heats[0]).Clip;

    /// <param name="strength">How much the furnace shakes and glows; at rest it only breathes.</param>
    static IEnumerable<Flight> Burn(Heat heat, float strength)
    {
        yield return new Flight("hopper", 0, Round, share => Stand(share, strength, -112));
        yield return new Flight("furnace", 0, Round, share => Stand(share, strength, 0));
        yield return new Flight(heat.Fire, 0, Round, share => Lick(share, MathF.Min(heat.Size, Widest), Grate));
        if (heat.Luck <= 1)
            yield break;
        yield return new Flight("glow", 0, Round, Ways.Pop(0, 10, 0.5f + heat.Size * 0.45f));
        yield return new Flight(heat.Top, 0.1f, Round, share =>
        {
            float grown = MathF.Sin(share * MathF.PI);
            return Lick(share, heat.Size * grown, -104);
        });
    }

    static IEnumerable<Flight> Trade(Heat heat)
    {
        for (int i = 0; i < Diamonds; i++)
            yield return new Flight($"diamond {i}", i * 0.06f, i * 0.06f + 0.22f, share => Arc(
                share, new SKPoint(-270, -20), new SKPoint(0, -92), 48, 0.42f, 0));
        for (int i = 0; i < heat.Coins; i++)
        {
            float from = FirstCoin + i * CoinPause;
            float side = i % 3 * 14;
            yield return new Flight($"coin {i}", from, from + 0.28f, share => Arc(
                share, new SKPoint(112, 22), new SKPoint(262 + side, -40), 70 + side, 1, 220));
        }
    }

    static Shift Stand(float share, float strength, float y)
    {
        float shake = strength * MathF.Sin(share * MathF.PI) * MathF.Sin(share * 90);
        float breath = 0.012f * MathF.Sin(share * MathF.Tau);
        return new Shift(shake, y * (1 + breath), 0, 1 - breath, 1 + breath);
    }

    static Shift Lick(float share, float size, float y)
    {
        float wave = MathF.Sin(share * MathF.Tau * 4);
        float lean = 3 * MathF.Sin(share * MathF.Tau * 3);
        return new Shift(0, y, lean, size * (1 - 0.05f * wave), size * (1 + 0.1f * wave));
    }

    static Shift Arc(float share, SKPoint from, SKPoint to, float height, float size, float turn)
    {
        float x = from.X + (to.X - from.X) * share;
        float y = from.Y + (to.Y - from.Y) * share - height * 4 * share * (1 - share);
        float now = size * MathF.Min(1, 0.3f + share * 3);
        return new Shift(x, y, turn * share, now, now);
    }

    /// <summary>Three tongues that stand on the origin.</summary>
    static void Fire(Pen pen, Heat heat)
    {
        pen.Smooth("-40,0! -46,-18 -30,-40! -20,-24 0,-54! 16,-26 30,-42! 46,-18 40,0!", heat.Flame, Look.Mark);
        pen.Smooth("-26,0! -28,-12 -18,-24! -10,-14 2,-36! 12,-14 20,-24! 28,-10 26,0!", heat.Core, Look.Mark);
    }

    /// <summary>An iron stove that has gauges for eyes and its fire in the mouth.</summary>
    static void Furnace(Pen pen)
    {
        var brass = new Look { Depth = 7, Rim = 4, Gloss = 0.4f };
        pen.Compose(
            () =>
            {
                pen.Box(-70, 86, 32, 30, 7, Tone.Shade(Iron, 0.8f), Look.Small);
                pen.Box(38, 86, 32, 30, 7, Tone.Shade(Iron, 0.8f), Look.Small);
                pen.SoftSvg("M70 8L94 8L118 -8L118 52L94 38L70 38Z", 4, Palette.Gold, brass);
                pen.Oval(117, 22, 9, 28, Icon.Dark, Look.Flat);
            },
            () => pen.Smooth("-66,-112! 0,-97 66,-112! 34,-44! -34,-44!", Palette.Gold, brass),
            () => pen.Smooth("-48,-50 48,-50 84,-6 86,62 62,100 -62,100 -86,62 -84,-6", Iron, Icon.Large));
        pen.Compose(() => pen.Box(-58, 22, 116, 62, 24, Palette.Gold, brass));
        pen.Box(-47, 32, 94, 43, 15, Icon.Dark, Look.Mark);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Compose(() => pen.Disc(side * 30, -12, 21, Palette.OffWhite, Look.Small));
            pen.Disc(side * 30 + 4, -10, 10, Palette.Ink, Look.Mark);
            pen.Disc(side * 30 + 1, -14, 3.5f, SKColors.White, Look.Mark);
        }
    }
}
