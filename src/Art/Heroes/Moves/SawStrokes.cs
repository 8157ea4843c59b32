using Host;

namespace Art;

/// <summary>What a body does when it strikes with a saw.</summary>
static class SawStrokes
{
    static readonly HeroPose WindUp = new()
    {
        Down = -2,
        Lean = -12,
        Nod = -2,
        Weapon = new Shift(14, -16, -50),
        NearFoot = new Shift(-10, 0),
        FarFoot = new Shift(6, -3, -6),
    };

    static readonly HeroPose Slash = new()
    {
        Down = 6,
        Lean = 18,
        Nod = 4,
        Weapon = new Shift(26, 16, 36),
        NearFoot = new Shift(-20, 0, 14),
        FarFoot = new Shift(22, 0),
    };

    static readonly HeroPose Drawn = new()
    {
        Down = 4,
        Lean = -8,
        Weapon = new Shift(-26, 2, 12),
        NearFoot = new Shift(-12, 0),
    };

    static readonly HeroPose Thrust = new()
    {
        Down = 4,
        Lean = 14,
        Nod = 2,
        Weapon = new Shift(34, -2, 10),
        NearFoot = new Shift(-22, 0, 16),
        FarFoot = new Shift(24, 0),
    };

    /// <summary>On the toes, the blade behind the head.</summary>
    static readonly HeroPose Overhead = new()
    {
        Down = -9,
        Lean = -15,
        Nod = -6,
        Weapon = new Shift(40, -100, -112),
        NearFoot = new Shift(-8, -2, 16),
        FarFoot = new Shift(8, -5, -8),
    };

    static readonly HeroPose Chopped = new()
    {
        Down = 14,
        Lean = 25,
        Nod = 5,
        Weapon = new Shift(36, -10, 48),
        NearFoot = new Shift(-24, 0, 16),
        FarFoot = new Shift(20, 0),
    };

    static readonly HeroPose LowBehind = new()
    {
        Down = 12,
        Lean = 12,
        Nod = -4,
        Weapon = new Shift(-30, -8, 150),
        NearFoot = new Shift(-16, 0),
        FarFoot = new Shift(10, 0),
    };

    static readonly HeroPose Sweeping = new()
    {
        Down = 4,
        Lean = 8,
        Weapon = new Shift(32, 4, 12),
        NearFoot = new Shift(-20, 0, 12),
        FarFoot = new Shift(20, 0),
    };

    static readonly HeroPose HighInFront = new()
    {
        Down = -6,
        Lean = -10,
        Nod = -5,
        Weapon = new Shift(32, -44, -56),
        NearFoot = new Shift(-14, 0, 18),
        FarFoot = new Shift(20, 0),
    };

    /// <summary>Leans against the pull of the blade.</summary>
    static HeroPose Whirling(float angle, float x = 44, float y = -10) => new()
    {
        Root = new Shift(0, 0, -14),
        Down = 3,
        Nod = 5,
        Weapon = new Shift(x, y, angle),
        FarFoot = new Shift(10, -8, -10),
    };

    public static (float At, HeroPose Pose)[] Keys(Stroke stroke) => stroke switch
    {
        Stroke.Slash =>
        [
            (-0.12f, WindUp), (-0.07f, WindUp), (0.01f, Slash),
            (0.12f, Slash with { Lean = 13, Weapon = new Shift(19, 13, 28) }),
        ],
        Stroke.Thrust =>
        [
            (-0.08f, Drawn), (0, Thrust), (0.07f, Bite), (0.14f, Thrust), (0.21f, Bite), (0.27f, Thrust),
        ],
        Stroke.Chop =>
        [
            (-0.13f, Overhead), (-0.07f, Overhead), (0.01f, Chopped),
            (0.06f, Chopped with { Down = 11, Weapon = new Shift(34, -14, 40) }), (0.15f, Chopped),
        ],
        Stroke.Sweep =>
        [
            (-0.13f, LowBehind), (-0.08f, LowBehind), (0, Sweeping), (0.07f, HighInFront), (0.17f, HighInFront),
        ],
        Stroke.Whirl =>
        [
            (-0.12f, Whirling(-30, 56)), (-0.07f, Whirling(-22, 56)), (0, Whirling(38)), (0.08f, Whirling(130)),
            (0.14f, Whirling(200, y: 8)), (0.18f, Whirling(322, 72)), (0.27f, Whirling(350)),
        ],
        _ => throw new ArgumentException($"{stroke} is nothing for a saw"),
    };

    static HeroPose Bite => Thrust with { Weapon = new Shift(27, 0, 15) };
}
