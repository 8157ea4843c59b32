using Host;
using SkiaSharp;

namespace Art;

/// <summary>The straw dummy at the camp, which heroes practise on.</summary>
public static class Dummy
{
    public const string Name = "BS_small_Woodpile_Ani";

    const float Density = 0.86f;
    static readonly SKRect Box = new(-150, -230, 150, 40);
    static readonly SKColor Straw = Tone.Hex("#F0C462");
    static readonly SKColor Sack = Tone.Hex("#D9B48C");
    static readonly SKColor Wood = Tone.Hex("#A0683F");
    static readonly SKColor Rope = Tone.Hex("#E8502F");

    public static Figure Make()
    {
        var figure = new FigureBuilder(Name, Box, Density)
            .Bone("post", null, 0, 0)
            .Bone("body", "post", 0, -30)
            .Bone("head", "body", 0, -118)
            .Bone("middle", "body", 0, -84)
            .Bone("muzzle", "head", -30, -140)
            .Bone("top", null, 0, -230);
        figure.Group(("post", Foot));
        figure.Group(("body", Arms));
        figure.Group(("body", Body));
        figure.Group(MonsterFace.Open, ("head", pen => Head(pen, isHurt: false)));
        figure.Group(MonsterFace.Shut, ("head", pen => Head(pen, isHurt: true)));
        figure.Skin("default");
        AddClips(figure.Rig);
        return figure.Build();
    }

    static void Foot(Pen pen)
    {
        pen.Limb(-42, -4, 42, -4, 9, 9, Tone.Shade(Wood, 0.4f), Look.Small);
        pen.Box(-10, -56, 20, 56, 5, Wood, Look.Small);
        pen.Limb(-26, -2, 2, -26, 7, 7, Wood, Look.Small);
    }

    static void Arms(Pen pen)
    {
        pen.Limb(-76, -104, 76, -104, 9, 9, Wood, Look.Small);
        foreach (int side in new[] { -1, 1 })
        {
            using var tuft = Shapes.Smooth("70,-120! 104,-128! 92,-112! 112,-104! 92,-98! 100,-82! 70,-90!");
            using var here = tuft.Scaled(side, 1);
            pen.Draw(here, side > 0 ? Tone.Shade(Straw, 0.35f) : Straw, Look.Small);
            pen.Box(side * 70 - 8, -121, 16, 32, 5, Rope, Look.Small);
        }
    }

    static void Body(Pen pen)
    {
        using var body = Shapes.Smooth(
            "-40,-122 0,-130 40,-122 50,-80 40,-36! 26,-46! 16,-28! 2,-42! -12,-28! -24,-44! -40,-34! -50,-80");
        pen.Draw(body, Straw, MonsterSketch.Skin);
        pen.Inside(body, () => pen.Line("M-34 -60L-30 -40M34 -62L30 -44M-4 -56L-4 -40", 4, Tone.Shade(Straw, 0.7f)));
        pen.Disc(-4, -82, 28, Palette.OffWhite, Look.Small);
        pen.Disc(-4, -82, 20, Rope, Look.Mark);
        pen.Disc(-4, -82, 12, Palette.OffWhite, Look.Mark);
        pen.Disc(-4, -82, 5.5f, Rope, Look.Mark);
        pen.Thick("M-46 -50Q0 -38 46 -50", 8, Rope, Look.Small);
    }

    static void Head(Pen pen, bool isHurt)
    {
        pen.Smooth("-20,-182! -34,-206! -10,-194! -2,-216! 10,-194! 32,-204! 20,-180!", Straw, Look.Small);
        using var sack = Shapes.Smooth("-38,-150 -30,-182 0,-192 32,-182 40,-150 28,-122 0,-116 -28,-122");
        pen.Draw(sack, Sack, MonsterSketch.Skin);
        pen.Thick("M-28 -122Q0 -112 28 -122", 9, Rope, Look.Small);
        if (isHurt)
            pen.Line(
                "M-26 -166L-12 -154M-12 -166L-26 -154M8 -166L22 -154M22 -166L8 -154M-14 -136L-6 -142L2 -136L10 -142",
                5, Palette.Ink);
        else
        {
            pen.Disc(-18, -158, 7.5f, Palette.Ink, Look.Mark);
            pen.Disc(13, -158, 6.5f, Palette.Ink, Look.Mark);
            pen.Disc(-20.5f, -161, 2.5f, SKColors.White, Look.Mark);
            pen.Disc(11, -161, 2.2f, SKColors.White, Look.Mark);
            pen.Line("M-16 -140Q-2 -130 12 -140M-9 -141L-9 -132M4 -141L4 -132", 4.5f, Palette.Ink);
        }
    }

    static void AddClips(Rig rig)
    {
        rig.Clip("idle", 2)
            .Key(0)
            .Key(0.5f, ("body", new Shift(0, 0, 1.5f)), ("head", new Shift(0, 0, -2)))
            .Key(1)
            .Key(1.5f, ("body", new Shift(0, 0, -1.5f)), ("head", new Shift(0, 0, 2)))
            .Key(2);
        rig.Clip("move", 0.5f)
            .Key(0)
            .Key(0.25f, ("post", new Shift(0, -16, -5)), ("head", new Shift(0, 0, 6)))
            .Key(0.5f);
        rig.Clip("hit", 0.6f)
            .Key(0)
            .Key(0.07f, ("body", new Shift(0, 0, 22)), ("head", new Shift(0, 0, 14)))
            .Key(0.2f, ("body", new Shift(0, 0, -15)), ("head", new Shift(0, 0, -12)))
            .Key(0.34f, ("body", new Shift(0, 0, 8)), ("head", new Shift(0, 0, 7)))
            .Key(0.47f, ("body", new Shift(0, 0, -3)))
            .Key(0.6f)
            .Mood(0, MonsterFace.Shut)
            .Mood(0.36f, MonsterFace.Open);
        rig.Clip("attack", 0.6f)
            .Key(0)
            .Key(0.24f, ("body", new Shift(0, 0, 20)), ("head", new Shift(0, 0, 10)))
            .Key(
                0.34f, ("post", new Shift(-20, -4, -5)), ("body", new Shift(0, 0, -34)),
                ("head", new Shift(0, 0, -14)))
            .Key(0.6f)
            .Event(0.34f, Pose.Fires);
        rig.Clip("die", 0.5f)
            .Key(0)
            .Key(0.14f, ("body", new Shift(0, 0, 24)), ("head", new Shift(4, -14, 30)))
            .Key(0.5f, ("post", new Shift(40, 4, 84)), ("body", new Shift(0, 0, 6)), ("head", new Shift(0, 0, 10)))
            .Mood(0, MonsterFace.Shut);
    }
}
