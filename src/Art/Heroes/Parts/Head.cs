using SkiaSharp;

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
    public static readonly Head Pointed = Human(
        "-50,-64 -32,-100 8,-108 46,-94 60,-62 54,-28 30,2 14,5 -20,-6 -46,-32");

    public static readonly Head Cat = Beast(BeastHeads.Cat, Tails.Cat);
    public static readonly Head Mouse = Beast(BeastHeads.Mouse, Tails.Mouse);
    public static readonly Head Badger = Beast(BeastHeads.Badger, Tails.Badger);
    public static readonly Head Wolf = Beast(BeastHeads.Wolf, Tails.Wolf);
    public static readonly Head Bear = Beast(BeastHeads.Bear, Tails.Bear);

    public static readonly Head Robot = Machine(RobotHeads.Dome);

    static Head Human(string skull) => new((pen, who) => HumanHead.Draw(pen, who, skull), HumanHead.Features);
    static Head Beast(PartDrawing skull, PartDrawing tail) =>
        new(skull, BeastHeads.Features) { Hands = who => who.Skin, Tail = tail };
    static Head Machine(PartDrawing skull) => new(skull, RobotHeads.Features) { Hands = _ => Palette.Steel };
}
