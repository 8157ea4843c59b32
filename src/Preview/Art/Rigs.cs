/*
 * Builds an animated rig from a hero or monster spec: bones first, then one sprite per part and
 * layer, then the clips. The art code draws every part through Maker, which puts the results on
 * the shared sheet and keeps the part list that becomes the skin "plain". Clips hold only shifts
 * from the rest pose, so the same sprites serve every motion. The order counts: Maker looks bones
 * up by name, so they must exist before a group is added, and the skin is taken after the last
 * group.
 */
using System.Numerics;
using Host;
using SkiaSharp;
namespace Preview;

/// Turns the hero and monster drawings into rigs: every part is drawn once, in the rest pose, as sprites of a sheet.
public static class Rigs
{
    static readonly SKRect Box = new(-170, -340, 240, 60);
    static SKPoint P(Vector2 v) => new(v.X, v.Y);

    /// Parts of one group have no line between them; groups are outlined against each other, all together once more.
    sealed class Maker(Sheet sheet, string name, float density)
    {
        /// <summary>
        /// Two lists, because All puts the outlines of every group before the first fill; in one
        /// list, a later group's outline would come after an earlier group's fill.
        /// </summary>
        public readonly List<Rig.Part> Outer = [], Inner = [];
        void Add(Rig rig, string bone, string key, bool ink, List<Rig.Part> to, Action<Pen> draw) => to.Add(new(rig.Find(bone), sheet.Add($"{name}/{key}", Box, c => draw(new Pen(c)), density), ink));
        public Maker Group(Rig rig, params (string Bone, Action<Pen> Draw)[] parts)
        {
            // Inner grows with every group that has parts, so its count is a number no earlier
            // group used: after a group of one (0), a group of two gets 1 and the next gets 5.
            int g = Inner.Count;
            for (int i = 0; i < parts.Length; i++) { var d = parts[i].Draw; Add(rig, parts[i].Bone, $"{g}.{i} outer", true, Outer, p => { p.InkColor = SKColors.White; p.Pass = Pass.Outer; d(p); }); }
            // A lone part has no neighbour to blend with, so both passes share one sprite, lines
            // first and the fill over them.
            if (parts.Length == 1) { var d = parts[0].Draw; Add(rig, parts[0].Bone, $"{g} fill", false, Inner, p => { p.Pass = Pass.Inner; d(p); p.Pass = Pass.Fill; d(p); }); return this; }
            // All inner lines go in before any fill, so the fill of one part can cover the line
            // its neighbour would leave across the joint.
            for (int i = 0; i < parts.Length; i++) { var d = parts[i].Draw; Add(rig, parts[i].Bone, $"{g}.{i} inner", false, Inner, p => { p.Pass = Pass.Inner; d(p); }); }
            for (int i = 0; i < parts.Length; i++) { var d = parts[i].Draw; Add(rig, parts[i].Bone, $"{g}.{i} fill", false, Inner, p => { p.Pass = Pass.Fill; d(p); }); }
            return this;
        }
        public IEnumerable<Rig.Part> All => Outer.Concat(Inner);
    }

    public static Rig Hero(Sheet sheet, HeroSpec h, float density)
    {
        float w = h.Wide, hipY = -46 * h.Legs - 14; var q = new Pose();
        // Weapon place and turn, then the two grips in the weapon's own frame. The heights suit a
        // hip at -60, hence the hipY + 60 below: Legs = 1.2 puts the hip at -69.2 and lifts the
        // weapon by 9.2.
        var (wx, wy, turn, near, far) = h.Arm switch
        {
            Arm.Saw => (28f, -72f, -16f, new Vector2(-2, 4), new Vector2(30, -19)),
            Arm.Pistol => (50f, -86f, -4f, new Vector2(-4, 6), new Vector2(4, 13)),
            _ => (30f, -82f, -5f, new Vector2(-2, 7), new Vector2(50, 6)),
        };
        // Ankles sit 22 above the ground. At hipY = -60 the drop is 38 and the two halves make 41;
        // the spare 3 covers the foot's sideways offset and leaves the knee slightly bent.
        float half = (-22 - hipY) / 2 + 1.5f;
        var r = new Rig().Add("root", null, 0, 0).Add("hip", "root", 0, hipY).Add("head", "hip", 2, -66)
            .Add("weapon", "root", wx, wy + hipY + 60, turn).Add("nearFoot", "root", -17 * w, 0).Add("farFoot", "root", 19 * w, 0)
            .AddReach("farUpper", "farLower", "hip", new(22 * w, -54), "weapon", far, 33, 31, true)
            .AddReach("nearUpper", "nearLower", "hip", new(-21 * w, -54), "weapon", near, 33, 31, true)
            .AddReach("farThigh", "farShin", "hip", new(12 * w, 0), "farFoot", new(0, -22), half, half, false)
            .AddReach("nearThigh", "nearShin", "hip", new(-12 * w, 0), "nearFoot", new(0, -22), half, half, false);

        SKPoint Hip(float x, float y) => new(x, hipY + y);
        // Grips, elbows and knees are read back from the rest pose, so the drawn limbs end where
        // the bones turn. All bones must be in place by now.
        var neck = Hip(2, -66); var weapon = r.RestPoint("weapon"); var grips = (Near: P(r.RestPoint("weapon", near)), Far: P(r.RestPoint("weapon", far)));
        var elbow = (Near: P(r.RestPoint("nearLower")), Far: P(r.RestPoint("farLower"))); var knee = (Near: P(r.RestPoint("nearShin")), Far: P(r.RestPoint("farShin")));
        (string, Action<Pen>) Head(Action<Pen> draw) => ("head", p => HeroArt.At(p, neck.X, neck.Y, 0, () => { p.Cv.Scale(h.HeadK); draw(p); }));
        (string, Action<Pen>)[] Leg(string side, float x, float foot, SKPoint k, bool back) =>
            [(side + "Thigh", p => HeroArt.LegPart(p, h, Hip(x * w, 0), k, 18, 16, back)), (side + "Shin", p => HeroArt.LegPart(p, h, k, new(foot * w, -22), 16, 14, back)), (side + "Foot", p => HeroArt.At(p, foot * w, 0, 0, () => HeroArt.Shoe(p, h, back)))];

        var m = new Maker(sheet, h.Name, density * h.Size);
        // From here on the groups go in from back to front; the place of a call is the depth of
        // its part.
        if (h.Back != Back.None) m.Group(r, ("hip", p => HeroArt.BackItem(p, h, Hip, q)));
        if (h.Hair is Hair.Long or Hair.Tail or Hair.Buns or Hair.Bob || h.Gear == Gear.Hood) m.Group(r, Head(p => HeroArt.HairBack(p, h)));
        m.Group(r, ("farUpper", p => HeroArt.ArmUpper(p, h, Hip(22 * w, -54), elbow.Far, false)), ("farLower", p => HeroArt.ArmLower(p, h, elbow.Far, grips.Far, false)));
        m.Group(r, Leg("far", 12, 19, knee.Far, true)).Group(r, Leg("near", -12, -17, knee.Near, false));
        m.Group(r, ("hip", p => HeroArt.At(p, 0, hipY, 0, () => HeroArt.Torso(p, h)))).Group(r, Head(p => HeroArt.Head(p, h, q)));
        if (h.Kin != Kin.Robot && h.Hair != Hair.None) m.Group(r, Head(p => HeroArt.HairFront(p, h)));
        if (h.Gear != Gear.None) m.Group(r, Head(p => HeroArt.GearOn(p, h)));
        m.Group(r, ("weapon", p => HeroArt.At(p, weapon.X, weapon.Y, turn, () => HeroArt.Weapon(p, h))));
        m.Group(r, ("nearUpper", p => HeroArt.ArmUpper(p, h, Hip(-21 * w, -54), elbow.Near, true)), ("nearLower", p => HeroArt.ArmLower(p, h, elbow.Near, grips.Near, true)));
        r.Skin("plain", m.All);

        // a row of the pose table: hip down and lean, head, weapon, feet (from rest)
        static (string, Shift)[] Row(float down, float lean, float head, Shift arm, Shift near, Shift far) =>
            [("hip", new(0, down, lean)), ("head", new(0, 0, head - lean * .5f)), ("weapon", arm with { Y = arm.Y + down }), ("nearFoot", near), ("farFoot", far)];
        Shift o = Shift.None; bool melee = h.Arm == Arm.Saw;
        // The weapon hangs from the root, so Row adds the hip's drop to it, while the feet stay
        // planted. At .5 the weapon sinks 1 + 2.5 = 3.5 and the head turns 1 - .5 = .5, taking
        // back half the lean.
        r.Clip("idle", 1).Key(0, Row(0, 0, 0, o, o, o)).Key(.5f, Row(2.5f, 1, 1, new(0, 1, 1), o, o)).Key(1, Row(0, 0, 0, o, o, o));
        // The foot shifts look uneven because they count from rest. With w = 1 the feet start at
        // -17 - 23 = -40 and 19 + 21 = 40, and half a cycle later stand at 25 and -25. The last
        // key repeats the first, so the cycle closes.
        foreach (var (name, time) in new[] { ("walk", .62f), ("run", .46f) })
            r.Clip(name, time)
                .Key(0, Row(-3, 9, 0, new(0, -2), new(-23, -14, 34), new(21, -6, -16))).Key(time * .25f, Row(2, 9, 2, new(2, 1, 2), new(12, -20, 20), new(-8, 0)))
                .Key(time * .5f, Row(-3, 9, 0, new(0, -2), new(42, -6, -16), new(-44, -14, 34))).Key(time * .75f, Row(2, 9, 2, new(2, 1, 2), new(12, 0), new(-10, -20, 20)))
                .Key(time, Row(-3, 9, 0, new(0, -2), new(-23, -14, 34), new(21, -6, -16)));
        if (melee) r.Clip("attack", .55f).Key(0, Row(0, 0, 0, o, o, o)).Key(.2f, Row(-1, -10, -4, new(-14, -18, -44), new(-9, 0), new(5, 0))).Key(.3f, Row(3, 15, 4, new(20, 12, 28), new(-17, 0, 10), new(19, 0)))
            .Key(.4f, Row(2, 12, 3, new(16, 12, 24), new(-17, 0, 8), new(19, 0))).Key(.55f, Row(0, 0, 0, o, o, o)).Event(.28f, "gongji");
        else r.Clip("attack", .5f).Key(0, Row(0, 2, 0, new(2, 0), o, o)).Key(.1f, Row(1, 3, 2, new(4, 0, -1), o, o)).Key(.16f, Row(2, -9, -5, new(-15, -5, -13), new(-7, 0), new(2, 0))).Key(.5f, Row(0, 0, 0, o, o, o)).Event(.1f, "gongji");
        r.Clip("hit", .3f).Key(0, Row(0, 0, 0, o, o, o)).Key(.08f, Row(1, -16, -10, new(-10, 0, 14), new(-9, 0), new(-3, -8, -14))).Key(.3f, Row(0, 0, 0, o, o, o));
        // The only hero clip that doesn't end at rest: a hip at -60 drops by 36 and stops 24 above
        // the ground.
        r.Clip("die", .6f).Key(0, Row(0, 0, 0, o, o, o)).Key(.25f, Row(-30, -30, -14, new(-20, -20, -50), new(-10, -40, 20), new(10, -44, -10))).Key(.6f, Row(hipY * -.6f, -78, -20, new(-40, 40, -60), new(20, -4, -70), new(28, -10, -80)));
        return r;
    }

    public static Rig Monster(Sheet sheet, MonsterSpec m, float density)
    {
        // This first call only fetches the group list and top, with no canvas behind the pen, so
        // Groups must not draw before one of its actions is run.
        float w = m.W * m.Scale, h = m.H * m.Scale; var groups = MonsterArt.Groups(new Pen(null!), m, out float top);
        var r = new Rig().Add("body", null, 0, 0).Add("crest", "body", 0, top * h * .8f).Add("behind", "body", 0, -50 * h).Add("face", "body", 0, -60 * h);
        var maker = new Maker(sheet, m.Name, density); string[] bones = ["crest", "behind", "body", "body", "face"];
        // Groups are matched to bones by index, so their order is fixed and there can be at most
        // five. The list is built anew on the sprite's own pen; k is a copy because the loop
        // variable is shared by the lambdas.
        for (int i = 0; i < groups.Length; i++) { int k = i; maker.Group(r, (bones[i], p => { p.Cv.Save(); p.Cv.Scale(w, h); MonsterArt.Groups(p, m, out _)[k](); p.Cv.Restore(); })); }
        r.Skin("plain", maker.All);
        static (string, Shift)[] Row(float x, float y, float lean, float wide, float high, float crest = 0, float faceX = 0, float faceY = 0) =>
            [("body", new(x, y, lean, wide, high)), ("crest", new(0, 0, crest)), ("behind", new(0, 0, -crest * .5f)), ("face", new(faceX, faceY))];
        r.Clip("idle", 1.1f).Key(0, Row(0, 0, 0, 1, 1)).Key(.55f, Row(0, 0, 0, 1.05f, .94f, 3, -1, 2)).Key(1.1f, Row(0, 0, 0, 1, 1));
        r.Clip("walk", .6f).Key(0, Row(0, 0, 0, 1.1f, .88f, 4, 0, 3)).Key(.12f, Row(0, -14, -4, .94f, 1.08f, -8, -3, -2)).Key(.32f, Row(0, -30, -5, .98f, 1.04f, 0, -3, 0)).Key(.5f, Row(0, -4, -1, .95f, 1.06f, 9, 0, 0)).Key(.6f, Row(0, 0, 0, 1.1f, .88f, 4, 0, 3));
        // Monsters strike towards negative x: back to 14, then out to -44, with the event just
        // before the furthest point.
        r.Clip("attack", .6f).Key(0, Row(0, 0, 0, 1, 1)).Key(.22f, Row(14, 0, 8, 1.12f, .86f, 12, 2, 4)).Key(.34f, Row(-44, -16, -14, .9f, 1.1f, -16, -8, 0)).Key(.6f, Row(0, 0, 0, 1, 1)).Event(.32f, "gongji");
        r.Clip("hit", .26f).Key(0, Row(0, 0, 0, 1, 1)).Key(.07f, Row(12, 0, 12, .88f, 1.1f, 18, 6, -2)).Key(.26f, Row(0, 0, 0, 1, 1));
        r.Clip("die", .42f).Key(0, Row(0, 0, 0, 1, 1)).Key(.14f, Row(16, -34, 22, .92f, 1.1f, 24, 6, -4)).Key(.32f, Row(26, 0, 10, 1.35f, .5f, 10, 0, 6)).Key(.42f, Row(26, 0, 6, 1.5f, .2f));
        return r;
    }
}
