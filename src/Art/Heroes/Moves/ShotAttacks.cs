using Host;

namespace Art;

/// <summary>Attacks of pistols and rifles: aim, fire, take the kick, settle.</summary>
static class ShotAttacks
{
    public static void Write(HeroClips clips, WeaponClass weapon)
    {
        float kick = weapon == WeaponClass.Rifle ? 1.25f : 1;
        var aimed = new HeroPose
        {
            Down = 3,
            Lean = 5,
            Nod = 2,
            Weapon = new Shift(6, -2, -1),
            FarFoot = new Shift(7, 0),
        };
        var kicked = new HeroPose
        {
            Down = 2,
            Lean = -9 * kick,
            Nod = -2,
            Weapon = new Shift(-16 * kick, -6 * kick, -15 * kick),
            NearFoot = new Shift(-8, 0),
            FarFoot = new Shift(4, 0),
        };
        var settling = new HeroPose { Down = 3, Lean = 3, Weapon = new Shift(3, 2, 4), FarFoot = new Shift(3, 0) };
        clips.Once(
            "attack", 0.52f,
            (0, HeroPose.Rest), (0.1f, aimed), (0.15f, kicked), (0.35f, settling), (0.52f, HeroPose.Rest))
            .Strikes(0.1f);

        var kneeling = new HeroPose
        {
            Down = 16,
            Lean = 9,
            Nod = -2,
            Weapon = new Shift(8, 0, -2),
            NearFoot = new Shift(-20, 0, 10),
            FarFoot = new Shift(18, 0),
        };
        var kneelingKicked = kneeling with { Lean = -4, Weapon = new Shift(-10, -3, -11 * kick) };
        clips.Once(
            "attack2", 0.74f,
            (0, HeroPose.Rest), (0.2f, kneeling), (0.24f, kneeling), (0.29f, kneelingKicked), (0.5f, kneeling),
            (0.74f, HeroPose.Rest))
            .Strikes(0.24f);
        clips.Once(
            "bigat", 1.25f,
            (0, HeroPose.Rest), (0.14f, aimed), (0.19f, kicked), (0.36f, aimed), (0.41f, kicked), (0.7f, kneeling),
            (0.76f, kneeling), (0.82f, kneelingKicked), (1.02f, settling), (1.25f, HeroPose.Rest))
            .Strikes(0.14f, 0.36f, 0.76f);
    }
}
