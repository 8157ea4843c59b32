using SkiaSharp;
using static Art.Shapes;

namespace Art;

/// <summary>A kind of head, drawn from the neck: the skull with its ears, and the features that move.</summary>
public sealed record Head(PartDrawing Skull, Action<Pen, Wearer, Expression> Features)
{
    /// <summary>Colour of bare hands; others wear gloves.</summary>
    public Func<Wearer, SKColor>? Hands { get; init; }

    /// <summary>Drawn from the hip.</summary>
    public PartDrawing? Tail { get; init; }

    public static readonly Head Round = Human("-52,-60 -34,-98 8,-108 48,-94 63,-56 57,-20 32,3 4,4 -30,-5 -50,-28");
    public static readonly Head Broad = Human("-52,-62 -34,-100 8,-110 48,-96 62,-60 60,-20 46,4 10,8 -28,2 -50,-26");
    public static readonly Head Pointed = Human("-50,-64 -32,-100 8,-108 46,-94 60,-62 54,-28 30,2 14,5 -20,-6 -46,-32");

    public static readonly Head Cat = Beast(BeastHeads.Cat);
    public static readonly Head Mouse = Beast(BeastHeads.Mouse);
    public static readonly Head Badger = Beast(BeastHeads.Badger);
    public static readonly Head Wolf = Beast(BeastHeads.Wolf);
    public static readonly Head Fox = Beast(BeastHeads.Fox);
    public static readonly Head Bear = Beast(BeastHeads.Bear);
    public static readonly Head Rabbit = Beast(BeastHeads.Rabbit);

    public static readonly Head Robot = Machine(RobotHeads.Dome);
    public static readonly Head Screen = Machine(RobotHeads.Screen);
    public static readonly Head Kettle = Machine(RobotHeads.Kettle);

    static Head Human(string skull) => new((pen, who) => HumanHead.Draw(pen, who, skull), HumanHead.Features);
    static Head Beast(PartDrawing skull) => new(skull, BeastHeads.Features) { Hands = who => who.Skin };
    static Head Machine(PartDrawing skull) => new(skull, RobotHeads.Features) { Hands = _ => Palette.Steel };
}

static class HumanHead
{
    static readonly SKColor Blush = Tone.Hex("#FF6B7A").Fade(0.28f);
    static readonly Look Skin = new() { Depth = 10, Rim = 5, BackLight = 0.3f };

    public static void Draw(Pen pen, Wearer who, string outline)
    {
        var skull = Smooth(outline);
        pen.Draw(skull, who.Skin, Skin);
        CastHair(pen, who, skull);
        if (!who.Hero.Hair.CoversEars)
        {
            pen.Oval(-30, -42, 11, 14, who.Skin, Look.Small);
            pen.Line("M-27-50Q-20-44-27-36", 3.5f, Tone.Shade(who.Skin, 0.9f));
        }
        pen.Oval(-2, -26, 11, 6, Blush, Look.Mark);
        pen.Oval(50, -26, 7, 6, Blush, Look.Mark);
    }

    public static void Features(Pen pen, Wearer who, Expression expression)
    {
        var face = who.Hero.Face;
        face.Marks?.Invoke(pen, who);
        pen.Line("M33-34Q39-32 35-28", 3.6f, Tone.Shade(who.Skin, 1.15f));
        face.Beard?.Invoke(pen, who);
        FaceArt.Mouth(pen, face.MouthIn(expression));
        if (face.Glasses == null)
            FaceArt.Eyes(pen, who, expression);
        else
            face.Glasses(pen, who);
        FaceArt.Brows(pen, who, expression);
    }

    /// <summary>Hair and hats throw a shadow on the forehead; it ties them to the head.</summary>
    public static void CastHair(Pen pen, Wearer who, SKPath skull)
    {
        var shade = Tone.Shade(who.Skin, 1.05f).Fade(0.6f);
        pen.Cast(skull, 5, 9, shade, caster =>
        {
            who.HairFront?.Invoke(caster, who);
            who.Headwear.Front?.Invoke(caster, who);
        });
    }
}
