using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>Treasure boxes, richer with each kind, and gift packs that hold one thing.</summary>
static class Boxes
{
    sealed record Kind(string Name, SKColor Body, SKColor Fittings, float Gloss, SKColor? Gems);

    static readonly Kind[] Kinds =
    [
        new("wooden box", Tone.Hex("#B5652F"), Tone.Hex("#8E9BB8"), 0, null),
        new("bronze box", Tone.Hex("#C8692E"), Tone.Hex("#F0A45A"), 0, null),
        new("gold box", Tone.Hex("#E0472F"), Tone.Hex("#FFC83D"), 0.35f, null),
        new("platinum box", Tone.Hex("#5C6FD8"), Tone.Hex("#EAF1FF"), 0.35f, Tone.Hex("#5FE3FF")),
        new("diamond box", Tone.Hex("#7A3FD0"), Tone.Hex("#6FE8FF"), 0.35f, Tone.Hex("#FF6BD6")),
    ];

    public static readonly Icon[] All =
    [
        .. Kinds.Select(kind => new Icon(kind.Name, pen => Draw(pen, kind))),
        new("coin gift", pen => Gift(pen, Palette.Red, Currencies.Coin)),
        new("dust gift", pen => Gift(pen, Tone.Hex("#D95FC0"), DustSign)),
        new(
            "stone gift",
            pen => Gift(pen, Tone.Hex("#5F6BE8"), (p, x, y, size) => Within(p, Currencies.Stone, x, y, size / 78))),
    ];

    /// <summary>What is left of the boxes once they are opened.</summary>
    public static readonly Icon[] Empty =
        [.. Kinds.Select(kind => new Icon($"empty {kind.Name}", pen => DrawEmpty(pen, kind)))];

    static void Draw(Pen pen, Kind kind)
    {
        var fittings = new Look { Depth = 6, Rim = 4, Gloss = kind.Gloss };
        pen.Compose(() => Chest(pen, kind, fittings), () => Lid(pen, kind, fittings), () => Lock(pen, kind));
        if (kind.Gems == null)
            return;
        if (kind == Kinds[^1])
            Within(pen, Currencies.Diamond, 0, 2, 0.44f);
        pen.Glint(-56, -64, 18);
        pen.Glint(70, 22, 13);
    }

    /// <summary>The same box with its lid thrown back, full of light.</summary>
    public static void DrawOpen(Pen pen, string name)
    {
        var kind = Kinds.First(kind => kind.Name == name);
        Open(pen, kind, Palette.Sun);
        pen.Glow(0, -16, 96, Palette.Sun, 0.8f);
        Lock(pen, kind);
    }

    /// <summary>Open, and nothing left in it but a cobweb.</summary>
    static void DrawEmpty(Pen pen, Kind kind)
    {
        Open(pen, kind, Dark);
        pen.Line("M-74 -40Q-50 -42 -42 -76M-76 -22Q-34 -28 -22 -79M-76 -14L-56 -74", 3, SKColors.White.Fade(0.55f));
        Lock(pen, kind);
    }

    static void Open(Pen pen, Kind kind, SKColor inside)
    {
        var fittings = new Look { Depth = 6, Rim = 4, Gloss = kind.Gloss };
        pen.Compose(
            () =>
            {
                pen.Smooth("-90,-8! -96,-62 -70,-92 0,-98 70,-92 96,-62 90,-8!", kind.Fittings, fittings);
                pen.Smooth(
                    "-76,-8! -80,-58 -58,-78 0,-83 58,-78 80,-58 76,-8!", Tone.Shade(kind.Body, 1.2f), Look.Flat);
            },
            () => pen.Smooth("-84,-14! 0,-26 84,-14! 80,14! -80,14!", inside, Look.Flat),
            () => Chest(pen, kind, fittings));
    }

    static void Chest(Pen pen, Kind kind, Look fittings)
    {
        pen.Smooth("-84,-8! -86,70! 0,76 86,70! 84,-8!", kind.Body, Large);
        pen.Line("M-60 26Q0 32 60 26", 4, Tone.Shade(kind.Body, 1.2f).Fade(0.6f));
        pen.Box(-86, -6, 24, 80, 6, kind.Fittings, fittings);
        pen.Box(62, -6, 24, 80, 6, kind.Fittings, fittings);
        if (kind != Kinds[0])
            pen.Box(-86, 56, 172, 20, 7, kind.Fittings, fittings);
    }

    static void Lid(Pen pen, Kind kind, Look fittings)
    {
        pen.Smooth(
            "-90,-6! -88,-44 -64,-74 0,-80 64,-74 88,-44 90,-6! 0,2", Tone.Mix(kind.Body, Palette.WarmLight, 0.22f),
            Large);
        pen.Smooth("-92,-4! -90,-46 -66,-78! -46,-78! -64,-44 -66,-4!", kind.Fittings, fittings);
        pen.Smooth("92,-4! 90,-46 66,-78! 46,-78! 64,-44 66,-4!", kind.Fittings, fittings);
        pen.Limb(-86, -4, 86, -4, 9, 9, kind.Fittings, fittings);
        if (kind.Gems is not { } gems)
            return;
        pen.Disc(-34, -46, 12, gems, new Look { Depth = 4, Rim = 2, Gloss = 0.8f });
        pen.Disc(34, -46, 12, gems, new Look { Depth = 4, Rim = 2, Gloss = 0.8f });
    }

    static void Lock(Pen pen, Kind kind)
    {
        if (kind == Kinds[^1])
            return;
        pen.Smooth("-24,-24! 24,-24! 26,12 0,34 -26,12", Tone.Hex("#FFE58E"), new Look { Depth = 6, Rim = 5 });
        pen.Disc(0, -4, 8, Palette.Ink, Look.Mark);
        pen.Svg("M-4 0L4 0L7 16L-7 16Z", Palette.Ink, Look.Mark);
    }

    /// <summary>A wrapped pack with its content as the seal.</summary>
    static void Gift(Pen pen, SKColor paper, Action<Pen, float, float, float> content)
    {
        Wrapping(pen, paper);
        pen.Compose(() => pen.Disc(0, 30, 44, Palette.OffWhite, Look.Small));
        if (content == Currencies.Coin)
            pen.Compose(() => content(pen, -2, 28, 32));
        else
            content(pen, 0, 30, 32);
    }

    static void DustSign(Pen pen, float x, float y, float size) =>
        pen.Compose(() => pen.Star(x, y, size, size * 0.3f, Tone.Hex("#FF78C4"), Look.Small, 4));

    /// <summary>What holds a wrapping together: two loops, two ends and a knot.</summary>
    internal static void Bow(Pen pen) => pen.Compose(
        () =>
        {
            pen.Smooth("-12,0! -62,58! -40,62! -34,84! 8,14!", Palette.Gold, Look.Small);
            pen.Smooth("12,0! 62,58! 40,62! 34,84! -8,14!", Palette.Gold, Look.Small);
        },
        () =>
        {
            using var left = Shapes.Smooth("0,-4! -40,-46 -84,-34 -80,14 -44,22").Without(Shapes.Oval(-52, -10, 17, 9));
            using var right = Shapes.Smooth("0,-4! 40,-46 84,-34 80,14 44,22").Without(Shapes.Oval(52, -10, 17, 9));
            pen.Draw(left, Palette.Gold, Large);
            pen.Draw(right, Palette.Gold, Large);
        },
        () => pen.Box(-20, -20, 40, 38, 12, Tone.Hex("#FFE07A"), Look.Small));

    internal static void Wrapping(Pen pen, SKColor paper) => pen.Compose(
        () =>
        {
            pen.Box(-68, -16, 136, 96, 14, paper, Large);
            pen.Box(-15, -14, 30, 92, 4, Palette.Gold, Look.Small);
        },
        () =>
        {
            using var left = Shapes.Oval(-30, -64, 32, 22).Without(Shapes.Oval(-32, -64, 13, 7));
            using var right = Shapes.Oval(30, -64, 32, 22).Without(Shapes.Oval(32, -64, 13, 7));
            pen.Draw(left, Palette.Gold, Look.Small);
            pen.Draw(right, Palette.Gold, Look.Small);
        },
        () =>
        {
            pen.Box(-82, -46, 164, 42, 14, Tone.Mix(paper, SKColors.White, 0.16f), Large);
            pen.Box(-17, -46, 34, 42, 4, Palette.Gold, Look.Small);
        });
}
