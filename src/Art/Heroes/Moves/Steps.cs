using Host;

namespace Art;

/// <summary>Standing and getting about.</summary>
static class Steps
{
    public static void Write(HeroClips clips)
    {
        var down = new HeroPose { Down = 2.5f, Lean = 1, Nod = 1, Weapon = new Shift(0, 1, 1) };
        clips.Loop("idle", 3, (0, HeroPose.Rest), (0.5f, down), (1, HeroPose.Rest), (1.5f, down), (2, HeroPose.Rest), (2.5f, down), (3, HeroPose.Rest));
        Stride(clips, "walk", 0.62f, lean: 5, wind: 5, reach: 0.75f);
        Stride(clips, "run", 0.46f, lean: 10, wind: 14, reach: 1);
    }

    /// <summary>Two steps: contact and passing of one foot, then of the other.</summary>
    static void Stride(HeroClips clips, string name, float length, float lean, float wind, float reach)
    {
        var contact = new HeroPose { Down = -3, Lean = lean, Wind = wind, Weapon = new Shift(0, -2) };
        var passing = new HeroPose { Down = 2, Lean = lean, Nod = 2, Wind = wind, Weapon = new Shift(2, 1, 2) };
        var near = contact with { NearFoot = new Shift(-23 * reach, -14, 34), FarFoot = new Shift(21 * reach, -6, -16) };
        var far = contact with { NearFoot = new Shift(42 * reach, -6, -16), FarFoot = new Shift(-44 * reach, -14, 34) };
        clips.Loop(
            name, length,
            (0, near),
            (length * 0.25f, passing with { NearFoot = new Shift(12, -20, 20), FarFoot = new Shift(-8, 0) }),
            (length * 0.5f, far),
            (length * 0.75f, passing with { NearFoot = new Shift(12, 0), FarFoot = new Shift(-10, -20, 20) }),
            (length, near));
    }
}
