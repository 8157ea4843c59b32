using Host;

namespace Art;

/// <summary>Attacks of pistols and rifles: aim, fire, take the kick, settle.</summary>
static class ShotAttacks
{
    public static void Write(HeroClips clips, WeaponClass weapon)
    {
        bool isRifle = weapon == WeaponClass.Rifle;
        float kick = isRifle ? 1.25f : 1;
        var aim = new HeroPose { Down = isRifle ? 4 : 1, Lean = 4, Nod = 2, Weapon = new Shift(5, 0, -1), FarFoot = new Shift(6, 0) };
        var kicked = new HeroPose
        {
            Down = 2, Lean = -8 * kick, Nod = -2, Weapon = new Shift(-15 * kick, -6 * kick, -14 * kick), NearFoot = new Shift(-7, 0), FarFoot = new Shift(4, 0),
        };
        var settling = new HeroPose { Down = 2, Lean = 3, Weapon = new Shift(3, 2, 3), FarFoot = new Shift(2, 0) };
        clips.Once("attack", 0.5f, (0, HeroPose.Rest), (0.1f, aim), (0.16f, kicked), (0.36f, settling), (0.5f, HeroPose.Rest))
            .Event(0.1f, HeroClips.Fires);
        var low = aim with { Down = 14, Lean = 8, Weapon = new Shift(8, 2, -2), NearFoot = new Shift(-18, 0), FarFoot = new Shift(16, 0) };
        var lowKicked = low with { Lean = -4, Weapon = new Shift(-10, -2, -10 * kick) };
        clips.Once("attack2", 0.7f, (0, HeroPose.Rest), (0.22f, low), (0.28f, lowKicked), (0.48f, low with { Lean = 5 }), (0.7f, HeroPose.Rest))
            .Event(0.22f, HeroClips.Fires);
        clips.Once(
            "bigat", 1.2f,
            (0, HeroPose.Rest), (0.14f, aim), (0.2f, kicked), (0.36f, aim), (0.42f, kicked), (0.74f, low), (0.82f, lowKicked),
            (1, settling), (1.2f, HeroPose.Rest))
            .Event(0.14f, HeroClips.Fires).Event(0.36f, HeroClips.Fires).Event(0.74f, HeroClips.Fires);
    }
}
