using Host;

namespace Art;

/// <summary>A slash from above, a thrust that bites twice, and both with a leap behind them.</summary>
static class SawAttacks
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

    public static void Write(HeroClips clips)
    {
        var follow = Slash with { Lean = 13, Weapon = new Shift(19, 13, 28) };
        var bite = Thrust with { Weapon = new Shift(27, 0, 15) };
        clips.Once(
            "attack", 0.58f,
            (0, HeroPose.Rest), (0.14f, WindUp), (0.19f, WindUp), (0.27f, Slash), (0.38f, follow),
            (0.58f, HeroPose.Rest))
            .Strikes(0.26f);
        clips.Once(
            "attack2", 0.72f,
            (0, HeroPose.Rest), (0.17f, Drawn), (0.25f, Thrust), (0.32f, bite), (0.39f, Thrust), (0.46f, bite),
            (0.52f, Thrust), (0.72f, HeroPose.Rest))
            .Strikes(0.25f);
        var leaping = WindUp with { Root = new Shift(14, -44), Weapon = new Shift(14, -24, -58) };
        clips.Once(
            "bigat", 1.3f,
            (0, HeroPose.Rest), (0.16f, WindUp), (0.25f, Slash), (0.42f, Drawn), (0.52f, Thrust), (0.6f, bite),
            (0.74f, WindUp with { Down = 12 }), (0.9f, leaping), (1, Slash with { Down = 12 }), (1.12f, follow),
            (1.3f, HeroPose.Rest))
            .Strikes(0.25f, 0.52f, 0.99f);
    }
}
