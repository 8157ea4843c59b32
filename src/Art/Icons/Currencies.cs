using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>What the player collects and spends: coins, diamonds, stones, dust, keys, energy, batteries.</summary>
static class Currencies
{
    static readonly SKColor CoinEdge = Tone.Hex("#C9741A");
    static readonly SKColor CoinGroove = Tone.Hex("#E0901F");
    static readonly SKColor CoinField = Tone.Hex("#FFD65A");
    static readonly SKColor CoinStar = Tone.Hex("#FFF1B0");
    static readonly SKColor GemBlue = Tone.Hex("#2FC4FF");
    static readonly SKColor Crystal = Tone.Hex("#8C7BFF");
    static readonly SKColor Rock = Tone.Hex("#7E88AE");

    public static readonly Icon[] All =
    [
        new("coin", Coins),
        new("one coin", pen => pen.Compose(() => Coin(pen, -3, -3, 82))),
        new("purse", Purse),
        new("vault", Vault),
        new("diamond", pen => Diamond(pen)),
        new("diamonds", pen => Heap(pen, Diamond)),
        new("diamond heap", DiamondHeap),
        new("stone", Stone),
        new("stones", pen => Heap(pen, Stone)),
        new("stone heap", StoneCart),
        new("dust", Dust),
        new("key", Key),
        new("energy", Energy),
        new("energy pack", EnergyPack),
        new("battery", pen => Battery(pen, Tone.Hex("#3D4690"), Tone.Hex("#7CF04A"), 1)),
        new("battery 2", pen => Battery(pen, Tone.Hex("#7A3FB8"), Tone.Hex("#5FE3FF"), 2)),
        new("battery 3", pen => Battery(pen, Tone.Hex("#B23A4E"), Tone.Hex("#FFD24A"), 3)),
    ];

    static void Coins(Pen pen) => pen.Compose(() => Coin(pen, 32, 34, 52), () => Coin(pen, -14, -10, 72));

    internal static void Coin(Pen pen, float x, float y, float radius)
    {
        pen.Disc(x + radius * 0.09f, y + radius * 0.11f, radius, CoinEdge, Look.Flat);
        pen.Disc(x, y, radius, Palette.Gold, new Look { Depth = radius * 0.11f, Rim = radius * 0.08f, BackLight = 0 });
        pen.Disc(x, y, radius * 0.76f, CoinGroove, Look.Mark);
        pen.Disc(x + 2.5f, y + 3, radius * 0.74f, CoinField, Look.Mark);
        pen.Star(x + 3, y + 5, radius * 0.5f, radius * 0.24f, Tone.Hex("#B8641A"), Look.Mark);
        pen.Star(x, y + 1, radius * 0.5f, radius * 0.24f, CoinStar, Look.Mark);
        using var rim = Shapes.Oval(x, y, radius, radius);
        pen.Inside(rim, () => pen.At(x, y, 0, () =>
            pen.Svg("M-110 10L10-110L52-110L-110 52Z", SKColors.White.Fade(0.28f), Look.Mark), radius / 100));
    }

    static void Purse(Pen pen) => pen.Compose(
        () =>
        {
            Coin(pen, 50, 52, 34);
            Coin(pen, -60, 56, 30);
        },
        () => pen.Smooth("-26,-46! -44,-84 -18,-74 0,-86 18,-74 44,-84 26,-46!", Tone.Hex("#D9763A"), Large),
        () => pen.Smooth("-26,-44! 26,-44! 62,-2 70,46 40,82 0,86 -40,82 -70,46 -62,-2", Tone.Hex("#E8833A"), Large),
        () =>
        {
            pen.Box(-36, -54, 72, 18, 9, Palette.Gold, Look.Small);
            pen.Star(0, 28, 32, 15, CoinStar, Look.Small);
        });

    static void Vault(Pen pen) => pen.Compose(
        () =>
        {
            pen.Box(-66, 66, 30, 22, 6, Palette.Gunmetal, Look.Small);
            pen.Box(36, 66, 30, 22, 6, Palette.Gunmetal, Look.Small);
            pen.Box(-84, -80, 168, 154, 24, Tone.Hex("#6F7FB8"), Large);
        },
        () =>
        {
            pen.Box(-64, -60, 128, 114, 14, Tone.Hex("#4C5A94"), Look.Small);
            pen.Disc(0, -3, 46, Palette.Gold, Shiny);
        },
        () =>
        {
            pen.Disc(0, -3, 28, Tone.Hex("#E0901F"), Look.Mark);
            pen.Thick("M0-27L0 21M-24-3L24-3", 11, CoinStar, Look.Small);
            pen.Disc(0, -3, 10, Palette.Gold, Look.Small);
        });

    internal static void Diamond(Pen pen) => Diamond(pen, GemBlue);

    /// <summary>Flat facets, each one tone, the brightest to the upper left.</summary>
    internal static void Diamond(Pen pen, SKColor colour)
    {
        pen.Compose(() => pen.SoftSvg("M-50-62L50-62L86-18L0 78L-86-18Z", 2, colour, Bare));
        Facet("M-50-62L-28-18L-86-18Z", 0.55f);
        Facet("M-50-62L0-62L-28-18Z", 0.8f);
        Facet("M0-62L30-18L-28-18Z", 0.35f);
        Facet("M0-62L50-62L30-18Z", 0.15f);
        Facet("M50-62L86-18L30-18Z", -0.1f);
        Facet("M-86-18L-28-18L0 78Z", 0.22f);
        Facet("M-28-18L30-18L0 78Z", 0);
        Facet("M30-18L86-18L0 78Z", -0.45f);
        pen.Line("M-50-62L50-62L86-18L0 78L-86-18Z", 4.5f, SKColors.White.Fade(0.35f));
        pen.Glint(-34, -38, 18);
        pen.Glint(36, 8, 10, 0.9f);

        void Facet(string shape, float light) => pen.Svg(shape, light >= 0
            ? Tone.Mix(colour, SKColors.White, light)
            : Tone.Mix(colour, Tone.Hex("#2B3AA8"), -light), Look.Mark);
    }

    /// <summary>Three of a kind, one in front.</summary>
    static void Heap(Pen pen, Action<Pen> one)
    {
        Within(pen, one, 40, -34, 0.56f, 14);
        Within(pen, one, -46, -18, 0.58f, -14);
        Within(pen, one, 8, 34, 0.72f);
    }

    static void DiamondHeap(Pen pen)
    {
        Within(pen, Diamond, -48, -34, 0.46f, -18);
        Within(pen, Diamond, 46, -36, 0.46f, 18);
        Within(pen, Diamond, 0, -50, 0.56f);
        pen.Compose(
            () => pen.Smooth("-88,-6! 88,-6! 74,70 0,84 -74,70", Tone.Hex("#8F5BE8"), Large),
            () =>
            {
                pen.Limb(-86, -8, 86, -8, 11, 11, Palette.Gold, Look.Small);
                pen.Star(0, 38, 26, 12, CoinStar, Look.Small);
            });
    }

    internal static void Stone(Pen pen)
    {
        pen.Compose(
            () =>
            {
                Spike(pen, -34, 34, 17, 50, -26, Tone.Hex("#B46BFF"));
                Spike(pen, 38, 34, 16, 42, 28, Tone.Hex("#6B7BFF"));
                Spike(pen, 2, 36, 25, 84, 2, Crystal);
            },
            () =>
            {
                pen.Smooth("-84,70! -80,36 -50,20! -22,30! 4,18! 34,30! 62,20 84,44 82,70! 0,78", Rock, Large);
                pen.Line("M-50 24L-40 48L-56 64M34 34L28 54", 4, Tone.Shade(Rock, 1.1f));
            });
        pen.Glow(0, -20, 90, Crystal, 0.2f);
        pen.Glint(-8, -46, 12, 0.9f);
    }

    /// <summary>A crystal that stands on (x, y) and leans by some degrees.</summary>
    static void Spike(Pen pen, float x, float y, float half, float height, float degrees, SKColor colour)
    {
        float tip = -height - half * 1.3f;
        float ridge = -height + half * 0.3f;
        float middle = -half * 0.2f;
        pen.At(x, y, degrees, () =>
        {
            Draw($"M{-half} 0L{-half} {-height}L0 {tip}L{half} {-height}L{half} 0Z", colour, Bare);
            Draw($"M{-half} 0L{-half} {-height}L{middle} {ridge}L{middle} 0Z",
                Tone.Mix(colour, SKColors.White, 0.5f), Look.Mark);
            Draw($"M{half} 0L{half} {-height}L{half * 0.35f} {ridge}L{half * 0.35f} 0Z", Tone.Shade(colour), Look.Mark);
            Draw($"M{-half} {-height}L0 {tip}L{middle} {ridge}Z", Tone.Mix(colour, SKColors.White, 0.8f), Look.Mark);
        });

        void Draw(FormattableString shape, SKColor tone, Look look) =>
            pen.Svg(FormattableString.Invariant(shape), tone, look);
    }

    static void StoneCart(Pen pen)
    {
        Within(pen, Stone, 0, -26, 0.82f);
        pen.Compose(
            () =>
            {
                pen.Disc(-42, 70, 19, Palette.Gunmetal, Shiny);
                pen.Disc(42, 70, 19, Palette.Gunmetal, Shiny);
            },
            () => pen.Smooth("-90,0! 90,0! 72,60! -72,60!", Tone.Hex("#A9683F"), Large),
            () => pen.Limb(-88, 0, 88, 0, 10, 10, PaleSteel, Look.Small));
    }

    static void Dust(Pen pen)
    {
        pen.Compose(
            () => pen.Smooth("-88,58! -66,18 -30,2 -4,-30 26,0 66,18 88,58! 0,74", Tone.Hex("#FF78C4"), Large),
            () =>
            {
                pen.Star(-46, -44, 30, 9, Tone.Hex("#FFE3F4"), Look.Small, 4);
                pen.Star(34, -56, 38, 11, Tone.Hex("#FFF3FA"), Look.Small, 4);
            });
        pen.Glint(-38, 34, 16);
        pen.Glint(4, 12, 14);
        pen.Glint(34, 40, 18);
        pen.Glint(-8, 50, 12);
    }

    static void Key(Pen pen) => pen.At(0, 0, 38, () => pen.Compose(
        () =>
        {
            using var shaft = Shapes.Svg("M-11-12L11-12L11 84L-11 84Z");
            using var bit = Shapes.Svg("M8 34L42 34L42 53L8 53ZM8 63L35 63L35 82L8 82Z");
            using var all = shaft.Join(bit).Grown(2);
            pen.Draw(all, Palette.Gold, new Look { Depth = 7, Rim = 5 });
            pen.Box(-18, -14, 36, 16, 5, Palette.Orange, Look.Small);
            using var bow = Shapes.Oval(0, -46, 42, 40).Without(Shapes.Oval(0, -46, 17, 16));
            pen.Draw(bow, Palette.Gold, new Look { Depth = 8, Rim = 6 });
            pen.Disc(0, -88, 11, Tone.Hex("#FF4F6D"), new Look { Depth = 4, Rim = 2, Gloss = 0.8f });
        }));

    static void Energy(Pen pen) => pen.Compose(() =>
        pen.SoftSvg("M18-86L-52 12L-10 12L-26 86L54-22L10-22L40-86Z", 4, Tone.Hex("#FFD23A"),
            new Look { Depth = 12, Rim = 7, BackLight = 0 }));

    static void EnergyPack(Pen pen)
    {
        pen.Compose(
            () => pen.Smooth("-24,-50! -40,-86 0,-76 40,-86 24,-50!", Tone.Hex("#3E7BE0"), Large),
            () => pen.Smooth("-24,-48! 24,-48! 66,-4 72,46 44,82 0,86 -44,82 -72,46 -66,-4", Palette.Blue, Large),
            () => pen.Box(-36, -58, 72, 18, 9, Palette.Gold, Look.Small));
        Within(pen, Energy, 0, 22, 0.56f);
    }

    static void Battery(Pen pen, SKColor body, SKColor charge, int bolts) => pen.At(0, 0, 12, () =>
    {
        pen.Compose(
            () =>
            {
                pen.Box(-20, -88, 40, 26, 8, PaleSteel, Look.Metal);
                pen.Box(-48, -70, 96, 150, 20, body, Large);
            },
            () =>
            {
                pen.Box(-48, 44, 96, 36, 18, Tone.Shade(body, 0.9f), Look.Small);
                pen.Box(-34, -54, 68, 96, 12, charge, new Look { Depth = 8, Rim = 5, Gloss = 0.7f });
            });
        float width = bolts == 1 ? 1 : 0.62f;
        for (int i = 0; i < bolts; i++)
        {
            float x = (i - (bolts - 1) / 2f) * 21;
            pen.At(x, -5, 0, () => pen.Compose(() =>
                pen.Svg("M12-44L-24 6L-4 6L-12 40L24-14L4-14Z", Tone.Hex("#FFF7B8"), Look.Flat)), width);
        }
    });
}
