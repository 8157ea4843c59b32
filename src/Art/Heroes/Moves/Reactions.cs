using Host;

namespace Art;

/// <summary>What happens to a hero.</summary>
static class HeroReactions
{
    public static void Write(HeroClips clips)
    {
        var struck = new HeroPose
        {
            Down = 1, Lean = -16, Nod = -4, Weapon = new Shift(-10, 0, 14),
            NearFoot = new Shift(-9, 0), FarFoot = new Shift(-3, -8, -14),
        };
        clips.Once("hit", 0.34f, (0, HeroPose.Rest), (0.07f, struck), (0.24f, new HeroPose { Down = 2, Lean = 4, Weapon = new Shift(3, 2, -3) }), (0.34f, HeroPose.Rest));
        Die(clips, struck);
        Cheer(clips);
    }

    static void Die(HeroClips clips, HeroPose struck)
    {
        var flying = new HeroPose { Root = new Shift(10, -46, -44), Lean = -10, Nod = 14, Weapon = new Shift(-4, -8, -24), NearFoot = new Shift(14, -8, -20), FarFoot = new Shift(10, -16, -30) };
        var lying = new HeroPose { Root = new Shift(70, -40, -88), Lean = 0, Nod = -8, Weapon = new Shift(-6, 10, 20), NearFoot = new Shift(6, 0, 14), FarFoot = new Shift(-4, -6, 6) };
        clips.Once(
            "die", 0.95f,
            (0, HeroPose.Rest), (0.08f, struck), (0.3f, flying), (0.5f, lying),
            (0.6f, lying with { Root = new Shift(74, -50, -82), Nod = 6 }), (0.72f, lying), (0.95f, lying));
    }

    static void Cheer(HeroClips clips)
    {
        var crouch = new HeroPose { Down = 12, Lean = 8, Nod = 4, Weapon = new Shift(-4, 4, 10) };
        var up = new HeroPose { Root = new Shift(0, -44), Lean = -6, Nod = -6, Weapon = new Shift(22, -34, -46), NearFoot = new Shift(-4, 2, 24), FarFoot = new Shift(4, -4, 14) };
        var landed = new HeroPose { Down = 9, Lean = 4, Weapon = new Shift(16, -22, -34) };
        clips.Loop(
            "cheer", 0.9f,
            (0, HeroPose.Rest), (0.16f, crouch), (0.4f, up), (0.62f, landed), (0.74f, new HeroPose { Down = -2, Weapon = new Shift(8, -10, -16) }), (0.9f, HeroPose.Rest));
    }
}
