using Host;

namespace Art;

/// <summary>
/// What a body does when it fires a pistol or a rifle: aim, fire, take the kick, settle. However the gun is held, its
/// muzzle is in the same place when it fires.
/// </summary>
static class GunStrokes
{
    static readonly HeroPose Aimed = new()
    {
        Down = 3,
        Lean = 5,
        Nod = 2,
        Weapon = new Shift(6, -2, -1),
        FarFoot = new Shift(7, 0),
    };

    static readonly HeroPose Settling = new()
    {
        Down = 3,
        Lean = 3,
        Weapon = new Shift(3, 2, 4),
        FarFoot = new Shift(3, 0),
    };

    static readonly HeroPose Kneeling = new()
    {
        Down = 16,
        Lean = 9,
        Nod = -2,
        Weapon = new Shift(8, 0, -2),
        NearFoot = new Shift(-20, 0, 10),
        FarFoot = new Shift(18, 0),
    };

    public static (float At, HeroPose Pose)[] Keys(Stroke stroke, WeaponClass weapon)
    {
        bool isRifle = weapon == WeaponClass.Rifle;
        float kick = isRifle ? 1.25f : 1;
        // The turn that brings a muzzle back to its height when the grip is 20 higher or lower.
        float tip = isRifle ? 8 : 15;
        var kicked = new HeroPose
        {
            Down = 2,
            Lean = -9 * kick,
            Nod = -2,
            Weapon = new Shift(-16 * kick, -6 * kick, -15 * kick),
            NearFoot = new Shift(-8, 0),
            FarFoot = new Shift(4, 0),
        };
        var low = new HeroPose
        {
            Down = 4,
            Lean = -5,
            Nod = 4,
            Weapon = new Shift(-2, 20, -tip),
            NearFoot = new Shift(-8, 0),
            FarFoot = new Shift(14, 0),
        };
        var raised = new HeroPose
        {
            Down = -4,
            Lean = 4,
            Nod = 3,
            Weapon = new Shift(8, -20, tip),
            NearFoot = new Shift(-4, 0, 10),
            FarFoot = new Shift(8, 0),
        };
        return stroke switch
        {
            Stroke.Aim => [(0, Aimed), (0.05f, kicked), (0.25f, Settling)],
            Stroke.Kneel =>
            [
                (-0.04f, Kneeling), (0, Kneeling),
                (0.05f, Kneeling with { Lean = -4, Weapon = new Shift(-10, -3, -11 * kick) }), (0.26f, Kneeling),
            ],
            Stroke.Hip =>
            [
                (-0.03f, low), (0, low),
                (0.06f, low with { Lean = -13 * kick, Nod = -3, Weapon = new Shift(-16 * kick, 14, -tip - 20) }),
                (0.14f, low with { Lean = -9, Weapon = new Shift(-8, 18, -tip - 14) }), (0.26f, low),
            ],
            Stroke.Pour =>
            [
                (-0.12f, raised with { Lean = -6, Nod = -4, Weapon = new Shift(0, -32, -tip - 14) }), (0, raised),
                (0.08f, raised with { Lean = 8, Weapon = new Shift(4, -30, tip + 16) }),
                (0.2f, raised with { Lean = 7, Weapon = new Shift(5, -28, tip + 11) }),
            ],
            Stroke.Beat =>
            [
                (-0.17f, Aimed with { Down = 9, Nod = 18 }), (-0.11f, Aimed with { Down = 1, Nod = -3 }),
                (-0.05f, Aimed with { Down = 11, Nod = 20 }), (0, Aimed with { Down = 0, Nod = -4 }),
                (0.05f, kicked), (0.25f, Settling),
            ],
            _ => throw new ArgumentException($"{stroke} is nothing for a gun"),
        };
    }
}
