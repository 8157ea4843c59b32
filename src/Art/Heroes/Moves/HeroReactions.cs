using Host;

namespace Art;

/// <summary>What happens to a hero.</summary>
static class HeroReactions
{
    public static readonly HeroPose Struck = new()
    {
        Down = 1,
        Lean = -18,
        Nod = -5,
        Weapon = new Shift(-12, 0, 16),
        NearFoot = new Shift(-10, 0),
        FarFoot = new Shift(-3, -8, -14),
    };

    public static void Write(HeroClips clips)
    {
        var back = new HeroPose { Down = 3, Lean = 5, Nod = 2, Weapon = new Shift(4, 1, -4) };
        clips.Once(
            "hit", 0.36f, (0, HeroPose.Rest), (0.06f, Struck), (0.13f, Struck), (0.27f, back), (0.36f, HeroPose.Rest))
            .Face(0, Expression.Hurt)
            .Face(0.24f, Expression.Rest);
        Cheer(clips);
    }

    static void Cheer(HeroClips clips)
    {
        var crouched = new HeroPose { Down = 13, Lean = 8, Nod = 4, Weapon = new Shift(-4, 4, 10) };
        var up = new HeroPose
        {
            Root = new Shift(0, -46),
            Down = -3,
            Lean = -6,
            Nod = -6,
            Weapon = new Shift(26, -30, -50),
            NearFoot = new Shift(-4, 2, 24),
            FarFoot = new Shift(4, -4, 14),
        };
        var landed = new HeroPose { Down = 11, Lean = 4, Weapon = new Shift(18, -18, -34) };
        var swaying = new HeroPose { Down = -2, Weapon = new Shift(10, -10, -18) };
        clips.Loop(
            "cheer", 0.95f,
            (0, HeroPose.Rest), (0.16f, crouched), (0.4f, up), (0.62f, landed), (0.78f, swaying),
            (0.95f, HeroPose.Rest))
            .Face(0, Expression.Happy);
    }
}
