using Host;

namespace Art;

static class SawAttacks
{
    static readonly HeroPose WindUp = new()
    {
        Down = -1, Lean = -12, Nod = -2, Weapon = new Shift(-16, -22, -48), NearFoot = new Shift(-10, 0), FarFoot = new Shift(6, -3, -6),
    };
    static readonly HeroPose Strike = new()
    {
        Down = 4, Lean = 16, Nod = 4, Weapon = new Shift(22, 14, 32), NearFoot = new Shift(-18, 0, 12), FarFoot = new Shift(20, 0),
    };
    static readonly HeroPose Thrust = new()
    {
        Down = 3, Lean = 12, Nod = 2, Weapon = new Shift(30, -4, 8), NearFoot = new Shift(-20, 0, 14), FarFoot = new Shift(22, 0),
    };

    public static void Write(HeroClips clips)
    {
        var back = Strike with { Lean = 12, Weapon = new Shift(17, 12, 25) };
        clips.Once("attack", 0.55f, (0, HeroPose.Rest), (0.18f, WindUp), (0.28f, Strike), (0.38f, back), (0.55f, HeroPose.Rest))
            .Event(0.27f, HeroClips.Fires);
        var drawn = new HeroPose { Down = 3, Lean = -8, Weapon = new Shift(-24, 2, 12), NearFoot = new Shift(-12, 0) };
        var bite = Thrust with { Weapon = new Shift(24, -2, 13) };
        clips.Once("attack2", 0.7f, (0, HeroPose.Rest), (0.16f, drawn), (0.26f, Thrust), (0.34f, bite), (0.42f, Thrust), (0.5f, bite), (0.7f, HeroPose.Rest))
            .Event(0.26f, HeroClips.Fires);
        var leap = WindUp with { Root = new Shift(10, -34), Weapon = new Shift(-14, -34, -60) };
        clips.Once(
            "bigat", 1.25f,
            (0, HeroPose.Rest), (0.16f, WindUp), (0.27f, Strike), (0.42f, drawn), (0.53f, Thrust), (0.68f, WindUp with { Down = 8 }),
            (0.86f, leap), (0.97f, Strike with { Down = 10 }), (1.08f, back), (1.25f, HeroPose.Rest))
            .Event(0.26f, HeroClips.Fires).Event(0.53f, HeroClips.Fires).Event(0.96f, HeroClips.Fires);
    }
}
