/*
 * Draws a hero as vector parts on a Skia canvas from two records: HeroSpec fixes the look, and
 * Pose shifts the joints for one moment of an animation. HeroArt.Draw derives hip, neck, shoulders
 * and weapon anchor, works out where the hands grip, and hands over the part-drawing actions in
 * order from back to front. The parts draw in local frames set up by At: torso and back item
 * around the hip, head, hair and gear around the neck, the weapon around its anchor. Feet and
 * weapon follow the pose, and the limbs are fitted between them and the body. Nothing is
 * remembered from one call to the next.
 */
using SkiaSharp;
namespace Preview;
using static Pen;

/// <summary>
/// Robot swaps the whole face for its own and gets no front hair; Beast adds ears and a muzzle and
/// keeps bare hands; Human alone has a nose line and a second blush.
/// </summary>
public enum Kin { Human, Robot, Beast }
/// <summary>
/// A style can have two halves: HairBack draws what hangs behind the body, HairFront what lies over
/// the skull. A new style needs a case in the second and, if it is long, a branch in the first.
/// </summary>
public enum Hair { None, Spiky, Bob, Tail, Mohawk, Curls, Slick, Buns, Long }
/// <summary>
/// Gear goes on after the front hair and covers it. HardHat, Hood, Beanie and Horns also replace
/// the chosen hairstyle with a short side lock, so a new closed hat belongs in that test in
/// HairFront.
/// </summary>
public enum Gear { None, Goggles, Cap, HardHat, Hood, Phones, Bandana, GasMask, Horns, Brim, Beanie, Crown }
/// <summary>
/// Besides the torso this decides sleeve, forearm, trouser and boot colours. Vest is the default
/// branch in Torso, so a value added without a case there would be drawn as a vest.
/// </summary>
public enum Outfit { Jacket, Armour, Overall, Coat, Poncho, Vest }
public enum Back { None, Cape, Pack, Tank, Scarf }
/// <summary>
/// Rifle is the fallback both for the hold in Draw and for the shape in Weapon.
/// </summary>
public enum Arm { Saw, Pistol, Rifle }
/// <summary>
/// Shades replaces eyes and brows altogether, and Wink shuts one eye. Robots ignore this value.
/// </summary>
public enum Face { Calm, Grin, Grim, Wink, Beard, Shades }

/// Everything that makes one hero; the skeleton and the animations are shared by all.
public record HeroSpec(string Name, Arm Arm, int WeaponTier, Kin Kin, SKColor Skin, Hair Hair, SKColor HairCol, Gear Gear, Outfit Outfit,
    SKColor Main, SKColor Accent, SKColor Trim, Back Back = Back.None, Face Face = Face.Calm, float Wide = 1, float Legs = 1, float HeadK = 1, int Jaw = 0, float Size = 1);

/// <summary>
/// Angles are degrees, and positive y is down, so a positive Bob sinks the hip. F1 is the near foot
/// and F2 the far one, both measured from the hero's origin on the ground. Wx, Wy and Wdeg are
/// added to the rest hold of the weapon, and Blink counts as shut for values above 0.
/// </summary>
public record Pose(float Bob = 0, float Lean = 0, float Head = 0, float Wx = 0, float Wy = 0, float Wdeg = 0,
    float F1x = -17, float F1y = 0, float F1d = 0, float F2x = 19, float F2y = 0, float F2d = 0, float Blink = 0, float Flash = 0);

/// <summary>
/// Heroes face right: faces, barrels and boot tips point to positive x, and back items lie at
/// negative x. The ground is y 0.
/// </summary>
public static class HeroArt
{
    /// <summary>
    /// Colours that do not come from the HeroSpec. White is a warm cream; the glint in the eye uses
    /// pure SKColors.White instead.
    /// </summary>
    static readonly SKColor Steel = Ink.C("#8E9BB8"), Gun = Ink.C("#4A4F73"), Leather = Ink.C("#8A5638"), Boot = Ink.C("#4B3A5E"), Glove = Ink.C("#5B4468"), White = Ink.C("#FFF8EA");

    /// <summary>
    /// Translating before rotating makes (x, y) the pivot. Save and Restore also undo a scale set
    /// inside the action, which the head parts rely on.
    /// </summary>
    internal static void At(Pen p, float x, float y, float deg, Action a) { p.Cv.Save(); p.Cv.Translate(x, y); p.Cv.RotateDegrees(deg); a(); p.Cv.Restore(); }

    public static void Draw(SKCanvas cv, HeroSpec h, Pose q)
    {
        // The scale acts about the caller's origin, where the feet stand, so a larger Size grows
        // upwards and does not sink into the ground.
        var p = new Pen(cv); cv.Save(); cv.Scale(h.Size);
        // The hip rests at -60 with Legs 1 and no Bob. Legs 1.2 gives -55.2 - 14 = -69.2.
        float leg = 46 * h.Legs, hipY = -leg - 14 + q.Bob, w = h.Wide;
        // torso frame: origin at the hip, leaning
        SKPoint T(float x, float y) { var a = q.Lean * MathF.PI / 180; return new(x * MathF.Cos(a) - y * MathF.Sin(a), hipY + x * MathF.Sin(a) + y * MathF.Cos(a)); }
        // The joints swing with the torso: with a Lean of 10 the neck moves from (2, -126) to
        // about (13.4, -124.7).
        var neck = T(2, -66); var shN = T(-21 * w, -54); var shF = T(22 * w, -54);
        // Each row gives the rest anchor of the weapon, its tilt and the grip points in the
        // weapon's own frame; a negative tilt lifts the muzzle. The term hipY + 60 is the hip's
        // shift from its default, so the weapon rises with long legs and sinks with Bob.
        var (wx, wy, wdeg, fgrip, ngrip) = h.Arm switch
        {
            Arm.Saw => (28f, -72f + (hipY + 60), -16f, new SKPoint(30, -19), new SKPoint(-2, 4)),
            Arm.Pistol => (50f, -86f + (hipY + 60), -4f, new SKPoint(-2, 12), new SKPoint(-4, 6)),
            _ => (30f, -82f + (hipY + 60), -5f, new SKPoint(50, 6), new SKPoint(-2, 7)),
        };
        // This has to come before the grips are worked out below, because Wp reads these variables
        // when it is called. Otherwise the hands would stay at the rest hold while the weapon
        // moves.
        wx += q.Wx; wy += q.Wy; wdeg += q.Wdeg;
        // Maps a point of the weapon's frame to the hero's frame with the same turn and shift that
        // At applies when the weapon is drawn, so the hands stay on the handle.
        SKPoint Wp(SKPoint g) { var a = wdeg * MathF.PI / 180; return new(wx + g.X * MathF.Cos(a) - g.Y * MathF.Sin(a), wy + g.X * MathF.Sin(a) + g.Y * MathF.Cos(a)); }
        // The pistol's far hand goes to (4, 13), close to the near hand at (-4, 6), so both close
        // round one handle.
        var hn = Wp(ngrip); var hf = h.Arm == Arm.Pistol ? Wp(new(4, 13)) : Wp(fgrip);

        // The order is the depth order: the far arm and both legs precede the torso, and the near
        // arm comes last so its hand closes over the weapon. The head takes half of the Lean plus
        // its own angle, so it stays more upright than the body. The feet do not use T, so they
        // stay planted while the hip bobs or leans.
        p.Compose(
            () => BackItem(p, h, T, q),
            () => At(p, neck.X, neck.Y, q.Lean * .5f + q.Head, () => HairBack(p, h)),
            () => ArmSeg(p, h, shF, hf, 1, false),
            () => Leg(p, h, T(12 * w, 0), new(q.F2x * w, q.F2y), q.F2d, true),
            () => Leg(p, h, T(-12 * w, 0), new(q.F1x * w, q.F1y), q.F1d, false),
            () => At(p, T(0, 0).X, T(0, 0).Y, q.Lean, () => Torso(p, h)),
            () => At(p, neck.X, neck.Y, q.Lean * .5f + q.Head, () => { p.Cv.Scale(h.HeadK); Head(p, h, q); }),
            () => At(p, neck.X, neck.Y, q.Lean * .5f + q.Head, () => { p.Cv.Scale(h.HeadK); if (h.Kin != Kin.Robot) HairFront(p, h); }),
            () => At(p, neck.X, neck.Y, q.Lean * .5f + q.Head, () => { p.Cv.Scale(h.HeadK); GearOn(p, h); }),
            () => At(p, wx, wy, wdeg, () => Weapon(p, h)),
            () => ArmSeg(p, h, shN, hn, -1, true));
        cv.Restore();
    }

    // two-bone limb: the elbow is found from shoulder and hand, so that every weapon shares the animations
    static void ArmSeg(Pen p, HeroSpec h, SKPoint s, SKPoint hand, int side, bool near)
    {
        // Upper arm 33, forearm 31. The reach is held between 8 and 63: the lower limit keeps the
        // division below away from zero, the upper one leaves a slight bend at full stretch. A
        // hand farther off is still drawn where it is, and the forearm simply gets longer.
        float u = 33, l = 31; var d = hand - s; float dist = Math.Clamp(d.Length, 8, u + l - 1);
        // Law of cosines for the angle at the shoulder. A hand 40 straight to the right gives
        // (1089 + 1600 - 961) / 2640 = .65, about 49 degrees, which puts the elbow near (21.6,
        // 24.9) from the shoulder.
        float a0 = MathF.Atan2(d.Y, d.X), a = MathF.Acos(Math.Clamp((u * u + dist * dist - l * l) / (2 * u * dist), -1, 1));
        // With y down, adding the angle turns clockwise, which for a hand to the right of the
        // shoulder is the lower of the two possible elbows.
        float ua = a0 + a; // elbow hangs down
        var e = new SKPoint(s.X + MathF.Cos(ua) * u, s.Y + MathF.Sin(ua) * u);
        ArmUpper(p, h, s, e, near); ArmLower(p, h, e, hand, near);
    }
    /// <summary>
    /// Draws shoulder to elbow. The far arm is shaded and 8 percent thinner to set it back, and
    /// ArmLower must use the same factors or the elbow would show a step.
    /// </summary>
    internal static void ArmUpper(Pen p, HeroSpec h, SKPoint s, SKPoint e, bool near)
    {
        var sleeve = Sleeve(h); if (!near) sleeve = Ink.Shade(sleeve, .55f); float k = near ? 1 : .92f;
        p.Draw(Limb(s.X, s.Y, e.X, e.Y, 14.5f * k, 12 * k), sleeve, new Look { Depth = 6, Rim = near ? 3 : 0, Bounce = .2f });
        // The shoulder plate is placed relative to s, so it moves with the shoulder but does not
        // turn with the arm.
        if (near && h.Outfit is Outfit.Armour) p.Draw(S($"{s.X - 20},{s.Y + 6} {s.X - 17},{s.Y - 14} {s.X + 1},{s.Y - 21} {s.X + 18},{s.Y - 11} {s.X + 20},{s.Y + 7}! {s.X},{s.Y + 12}"), h.Accent, Look.Metal);
    }
    /// <summary>
    /// Has to agree with Torso: a vest leaves the arms bare, and an overall shows the shirt, which
    /// is painted in Accent there too.
    /// </summary>
    static SKColor Sleeve(HeroSpec h) => h.Outfit == Outfit.Vest ? h.Skin : h.Outfit == Outfit.Overall ? h.Accent : h.Main;
    /// <summary>
    /// Draws forearm, cuff and hand in that order, so the hand covers the wrist. The direction from
    /// elbow to hand is normalised, so e and hand must not be the same point.
    /// </summary>
    internal static void ArmLower(Pen p, HeroSpec h, SKPoint e, SKPoint hand, bool near)
    {
        var fore = h.Outfit == Outfit.Armour ? h.Accent : Sleeve(h); if (!near) fore = Ink.Shade(fore, .55f); float k = near ? 1 : .92f;
        var look = new Look { Depth = 6, Rim = near ? 3 : 0, Bounce = .2f }; p.Draw(Limb(e.X, e.Y, hand.X, hand.Y, 12.5f * k, 11 * k), fore, look);
        // cuff and mitten hand
        var dir = hand - e; dir = new(dir.X / dir.Length, dir.Y / dir.Length);
        // The cuff sits 5 to 9 units back from the hand along the forearm and is a little wider
        // than it, so it reads as a band at any arm angle.
        p.Draw(Limb(hand.X - dir.X * 9, hand.Y - dir.Y * 9, hand.X - dir.X * 5, hand.Y - dir.Y * 5, 13 * k, 13.5f * k), near ? h.Accent : Ink.Shade(h.Accent, .5f), look);
        var g = h.Kin == Kin.Robot ? Steel : h.Kin == Kin.Beast ? h.Skin : Glove;
        p.Draw(Oval(hand.X + dir.X * 4, hand.Y + dir.Y * 4, 14 * k, 13 * k), near ? g : Ink.Shade(g, .5f), new Look { Depth = 6, Rim = 3 });
    }

    /// <summary>
    /// No bone lengths here: the knee is the midpoint of hip and ankle pushed 4 forward, so the leg
    /// stretches or shortens to reach any foot. Hip (-12, -60) and foot (-17, 0) give ankle (-17,
    /// -22) and knee (-10.5, -41).
    /// </summary>
    static void Leg(Pen p, HeroSpec h, SKPoint hip, SKPoint foot, float deg, bool far)
    {
        var an = new SKPoint(foot.X, foot.Y - 22); var kn = new SKPoint((hip.X + an.X) / 2 + 4, (hip.Y + an.Y) / 2);
        // Thigh and shin share radius 16 at the knee, so they join without a step. The shoe turns
        // about the foot point, while the ankle stays straight above it whatever the angle.
        LegPart(p, h, hip, kn, 18, 16, far); LegPart(p, h, kn, an, 16, 14, far); At(p, foot.X, foot.Y, deg, () => Shoe(p, h, far));
    }
    internal static void LegPart(Pen p, HeroSpec h, SKPoint a, SKPoint b, float ra, float rb, bool far)
    {
        // An overall runs on down the legs in Main; other outfits get trousers mixed from Trim and
        // a fixed violet.
        var c = h.Outfit == Outfit.Overall ? h.Main : Ink.Mix(h.Trim, Ink.C("#4C4470"), .55f); if (far) c = Ink.Shade(c, .5f);
        p.Draw(Limb(a.X, a.Y, b.X, b.Y, ra, rb), c, new Look { Depth = 7, Rim = far ? 0 : 3, Bounce = .2f });
    }
    internal static void Shoe(Pen p, HeroSpec h, bool far)
    {
        // Armour, coat and vest pull the boot strongly towards Trim (.6); the rest keep it near
        // the common boot colour (.15).
        var boot = Ink.Mix(Boot, h.Trim, h.Outfit is Outfit.Armour or Outfit.Coat or Outfit.Vest ? .6f : .15f); if (far) boot = Ink.Shade(boot, .5f);
        p.Draw(S("-16,-27! -15,-8 -17,0! 24,0! 27,-9 18,-17 10,-19 12,-27!"), boot, new Look { Depth = 7, Rim = far ? 0 : 3, Bounce = .2f });
        p.Dot(Box(-17, -5, 43, 5, 2), Ink.Shade(boot, 1.3f));
        p.Draw(Box(-18, -32, 32, 10, 5), far ? Ink.Shade(h.Accent, .5f) : h.Accent, Look.Small);
    }

    /// <summary>
    /// Draws in the hip frame, with the neck near y -66. Wide stretches outlines sideways through
    /// Tf, while round details multiply just their x by w, so they move outwards without becoming
    /// ovals.
    /// </summary>
    internal static void Torso(Pen p, HeroSpec h)
    {
        float w = h.Wide;
        // The common trunk, painted first as shirt or underlayer by the outfits that use it. Coat
        // has its own longer outline instead.
        var body = Tf(S("-27,-64 0,-70 28,-63 34,-40 30,-14 32,8! 0,13 -31,8! -29,-16 -33,-40"), w, 1);
        switch (h.Outfit)
        {
            case Outfit.Jacket:
                p.Draw(body, h.Main);
                // The shirt strip runs past the trunk at top and bottom, so it is clipped to the
                // body to keep the hem clean.
                p.Clip(body, () => { p.Dot(Tf(S("4,-70! 22,-70! 20,-30 16,14! 6,14! 8,-30"), w, 1), White); p.Dot(Tf(S("4,-70! 11,-70! 13,-30 11,14! 6,14! 8,-30"), w, 1), Ink.Shade(White, .5f)); });
                p.Draw(Tf(S("-8,-70! 4,-72! 12,-44! 0,-48!"), w, 1), h.Accent, Look.Small);
                p.Draw(Tf(S("20,-71! 30,-64! 24,-44! 16,-52!"), w, 1), h.Accent, Look.Small);
                Belt(p, h, w); break;
            case Outfit.Armour:
                // The plate drawn next ends above the hem, so this shaded trunk shows below it as
                // the waist.
                p.Draw(body, Ink.Shade(h.Main, .5f));
                p.Draw(Tf(S("-30,-62 2,-70 31,-61 36,-38 24,-20! 4,-14 -24,-20! -35,-40"), w, 1), h.Main, Look.Metal);
                p.Stroke(Tf(S("6,-66 10,-42 6,-18", false), w, 1), 3.5f, Ink.Shade(h.Main, 1.4f));
                // At Wide 1.2 the core moves to x 16.8 but keeps its radius of 9; its glow has to
                // use the same centre.
                p.Draw(Oval(14 * w, -44, 9, 9), h.Accent, new Look { Depth = 4, Rim = 3, Gloss = .7f }); p.Glow(14 * w, -44, 20, h.Accent, .55f);
                Belt(p, h, w); break;
            case Outfit.Overall:
                // The whole trunk is first painted as the shirt; the bib starts at y -44, so the
                // shirt remains visible above it and between the straps.
                p.Draw(body, h.Accent);
                p.Draw(Tf(S("-22,-44! 26,-44! 29,-14 32,10! 0,14 -31,10! -27,-16"), w, 1), h.Main);
                p.Draw(Tf(P("M-24-66L-14-67L-10-38L-20-38Z"), w, 1), h.Main, Look.Small); p.Draw(Tf(P("M18-67L27-64L26-38L17-38Z"), w, 1), h.Main, Look.Small);
                p.Draw(Oval(-15 * w, -39, 4.5f, 4.5f), Ink.C("#FFD24A"), Look.Small); p.Draw(Oval(21 * w, -39, 4.5f, 4.5f), Ink.C("#FFD24A"), Look.Small);
                p.Draw(Tf(Box(-5, -32, 24, 18, 5), w, 1), Ink.Lit(h.Main, .3f), Look.Small); break;
            case Outfit.Coat:
                // The skirt reaches 34 below the hip. It covers the thighs because the torso comes
                // after the legs in the order set by Draw.
                p.Draw(Tf(S("-27,-64 0,-70 28,-63 34,-40 32,-10 40,30! 16,26! 8,34! -14,30 -41,32! -31,-10 -33,-40"), w, 1), h.Main);
                p.Stroke(Tf(S("9,-66 13,-30 10,30", false), w, 1), 4, Ink.Shade(h.Main, 1.5f));
                // Three buttons, at y -42, -26 and -10.
                for (int i = 0; i < 3; i++) p.Draw(Oval(19 * w, -42 + i * 16, 3.6f, 3.6f), h.Accent, Look.Small);
                p.Draw(Tf(S("-26,-69! 6,-74! 10,-58 -6,-50 -28,-56"), w, 1), h.Accent, Look.Small);
                Belt(p, h, w); break;
            case Outfit.Poncho:
                p.Draw(body, Ink.Shade(h.Trim, .4f));
                var po = Tf(S("-24,-68 4,-73 28,-66 44,-30! 30,-18! 18,-8! 6,-14! -8,-4! -22,-12! -44,-14! -38,-44"), w, 1);
                // The stripes overshoot the cloth on both sides and are cut by the same outline,
                // so a change to po needs no change to them.
                p.Draw(po, h.Main); p.Clip(po, () => { p.Stroke(Tf(S("-46,-30 -10,-20 20,-24 48,-42", false), w, 1), 6, h.Accent); p.Stroke(Tf(S("-44,-42 -10,-33 20,-37 44,-54", false), w, 1), 3, h.Trim); });
                break;
            default:
                p.Draw(body, Ink.Mix(White, h.Trim, .25f));
                p.Draw(Tf(S("-27,-66! -12,-68! -4,-36 -6,12! -31,8! -29,-16 -33,-40"), w, 1), h.Main);
                p.Draw(Tf(S("22,-66! 29,-63! 35,-40 31,-14 33,8! 20,10! 24,-30"), w, 1), h.Main);
                p.Draw(Tf(P("M-26-12L-10-12L-10 2L-26 2Z"), w, 1), h.Accent, Look.Small); Belt(p, h, w); break;
        }
    }
    /// <summary>
    /// Called last by the outfits that wear it, so that the strap covers the joins of their panels.
    /// The buckle sits off centre at x 5, towards the side the hero faces.
    /// </summary>
    static void Belt(Pen p, HeroSpec h, float w)
    {
        p.Draw(Tf(S("-31,-8! 0,-4 32,-9! 33,5! 0,10 -32,5!"), w, 1), Leather, Look.Small);
        p.Draw(Box(5 * w, -7, 16, 15, 4), Ink.C("#FFC83D"), new Look { Depth = 4, Rim = 3 });
    }

    /// <summary>
    /// Leans with the torso around the same hip point but is a separate part, because it must lie
    /// behind the legs and the far arm. Back.None matches no case and draws nothing.
    /// </summary>
    internal static void BackItem(Pen p, HeroSpec h, Func<float, float, SKPoint> T, Pose q)
    {
        var o = T(0, 0); At(p, o.X, o.Y, q.Lean, () =>
        {
            switch (h.Back)
            {
                case Back.Cape: p.Draw(S("-10,-64 -34,-58 -54,-20 -72,34! -52,30 -44,42! -28,34 -14,38! 0,0"), h.Accent); break;
                case Back.Pack: p.Draw(Box(-62, -66, 44, 62, 14), Leather); p.Draw(Box(-66, -34, 24, 26, 7), Ink.Lit(Leather, .3f), Look.Small); p.Draw(Limb(-58, -72, -22, -72, 9, 9), h.Accent, Look.Small); break;
                case Back.Tank: p.Draw(Box(-60, -76, 26, 70, 13), h.Accent, Look.Metal); p.Draw(Box(-36, -72, 20, 62, 10), Steel, Look.Metal); p.Draw(Box(-52, -86, 10, 12, 3), Steel, Look.Small); break;
                case Back.Scarf: p.Draw(S("-6,-66 -40,-64 -78,-76! -72,-62 -86,-50! -46,-44 -8,-52"), h.Accent); break;
            }
        });
    }

    /// <summary>
    /// Comes before the torso, so these shapes show just where they stick out past the body and
    /// skull. It also draws the rear half of a hood, whatever the hair; GearOn supplies the front.
    /// </summary>
    internal static void HairBack(Pen p, HeroSpec h)
    {
        var c = Ink.Shade(h.HairCol, .45f);
        if (h.Hair == Hair.Long) p.Draw(S("-20,-100 -56,-84 -66,-40 -62,10 -74,40! -40,34 -30,44! -10,20 10,-20 20,-80"), c);
        if (h.Hair == Hair.Tail) p.Draw(S("-36,-86 -66,-102 -96,-80 -98,-40 -84,-4! -76,-24 -62,-18! -64,-52 -44,-66"), c);
        // The bun further to the right takes the shaded colour, which sets it behind the other
        // one.
        if (h.Hair == Hair.Buns) { p.Draw(Oval(-44, -104, 23, 22), h.HairCol); p.Draw(Oval(34, -114, 19, 19), c); }
        if (h.Hair == Hair.Bob) p.Draw(S("-20,-100 -62,-76 -68,-30 -54,2 -20,4 10,-10 20,-80"), c);
        if (h.Gear == Gear.Hood) p.Draw(S("0,-118 -46,-110 -72,-70 -70,-20 -44,8 0,12 30,0 40,-60"), Ink.Shade(h.Main, .6f));
    }

    /// <summary>
    /// Draws in the neck frame with the chin near y 0 and the crown near -108. The features sit
    /// right of centre for a three-quarter view.
    /// </summary>
    internal static void Head(Pen p, HeroSpec h, Pose q)
    {
        var skin = h.Skin;
        // Returning here means a robot gets no skull, ear, blush, Eyes or Face.
        if (h.Kin == Kin.Robot) { Robot(p, h, q); return; }
        // ears of beasts sit behind the skull
        if (h.Kin == Kin.Beast) { bool hat = h.Gear != Gear.None; if (hat) { p.Draw(S("-36,-44! -84,-84! -92,-50 -60,-22!"), skin, Look.Small); p.Dot(S("-48,-46! -78,-72! -80,-52 -58,-34!"), Ink.C("#FF8FA3")); } else { p.Draw(S("-48,-66 -60,-142! -4,-108"), skin); p.Dot(S("-40,-88 -50,-124! -20,-106"), Ink.C("#FF8FA3")); p.Draw(S("18,-106 56,-144! 60,-80"), skin); p.Dot(S("32,-106 51,-128! 52,-94"), Ink.C("#FF8FA3")); } }
        // Jaw picks the skull outline; values other than 1 and 2 give the plain one. The brow
        // region hardly differs between the three, so the same hair and gear fit them all.
        var skull = h.Jaw switch
        {
            1 => S("-52,-62 -34,-100 8,-110 48,-96 62,-60 60,-20 46,4 10,8 -28,2 -50,-26"),       // broad jaw
            2 => S("-50,-64 -32,-100 8,-108 46,-94 60,-62 54,-28 30,2 14,5 -20,-6 -46,-32"),       // pointed chin
            _ => S("-52,-60 -34,-98 8,-108 48,-94 63,-56 57,-20 32,3 4,4 -30,-5 -50,-28"),
        };
        p.Draw(skull, skin, new Look { Depth = 10, Rim = 5, Bounce = .3f });
        // For a human the ear is left out under Bob and Long, whose hair falls over that side.
        if (h.Kin == Kin.Beast) { p.Draw(S("6,-26 22,-36 40,-38 62,-34 74,-20 62,-2 36,4 12,-4"), Ink.Mix(skin, White, .72f), new Look { Depth = 6, Rim = 0 }); p.Draw(S("46,-42 66,-42 68,-34 58,-26 48,-32"), Ink.Line, Look.Small); p.Dot(S("-52,-50! -30,-44! -48,-34! -28,-28! -46,-16! -60,-30"), Ink.Mix(skin, White, .4f)); }
        else if (h.Hair != Hair.Bob && h.Hair != Hair.Long) { p.Draw(Oval(-30, -42, 11, 14), skin, Look.Small); p.Dot(Oval(-28, -41, 5, 8), Ink.Shade(skin, .9f)); }
        // blush
        p.Dot(Oval(-2, -26, 11, 6), Ink.C("#FF6B7A").A(.28f)); if (h.Kin == Kin.Human) p.Dot(Oval(50, -26, 7, 6), Ink.C("#FF6B7A").A(.28f));
        // Comes after skull, muzzle and blush so that the face lies on top of them.
        Eyes(p, h, q);
    }

    /// <summary>
    /// The brow colour leans a quarter towards the hair colour so that it suits the hero; lashes
    /// and mouth stay in plain ink.
    /// </summary>
    static void Eyes(Pen p, HeroSpec h, Pose q)
    {
        var line = Ink.Mix(Ink.Line, h.HairCol, .25f);
        // The lenses stand in for the eyes, so a blink has no visible effect here.
        if (h.Face == Face.Shades)
        {
            p.Draw(S("-8,-62! 26,-62! 24,-38 6,-34 -6,-44"), Ink.C("#2E2A55"), new Look { Depth = 5, Rim = 3, Gloss = .5f });
            p.Draw(S("34,-62! 62,-62! 58,-42 46,-36 36,-42"), Ink.C("#2E2A55"), new Look { Depth = 5, Rim = 3, Gloss = .5f });
            p.Stroke(P("M-30-56L-6-60M24-58L36-58"), 4, Ink.Line);
        }
        else
        {
            // Draws one eye centred at x, at a fixed height of about -46. The layers depend on
            // their order: white, pupil, coloured glow, glint, lid.
            void Eye(float x, float rx, float ry, bool shut)
            {
                // A shut eye is a single curve; returning skips the pupil and lid.
                if (shut) { p.Stroke(P($"M{x - rx} -46Q{x} {-46 - ry} {x + rx} -46"), 5, Ink.Line); return; }
                // Beasts get no white, just the dark pupil on the fur.
                if (h.Kin != Kin.Beast) p.Dot(Oval(x, -47, rx + 3, ry + 2.5f), White);
                p.Dot(Oval(x + 2, -46, rx, ry), Ink.Line);
                // Clipping to an ellipse 1.8 smaller than the pupil keeps a dark ring around the
                // blue, which fills just the lower part.
                p.Clip(Oval(x + 2, -46, rx - 1.8f, ry - 1.8f), () => p.Dot(Oval(x + 2, -37, rx * .85f, ry * .6f), Ink.C("#5FD4FF").A(.85f)));
                p.Dot(Oval(x - 1, -53, rx * .42f, ry * .32f), SKColors.White);
                p.Stroke(P($"M{x - rx - 4} -54Q{x - 1} {-52 - ry} {x + rx + 4} -56"), 4.5f, Ink.Line);   // lid
            }
            // The eye at x 44 is the narrower one because it is turned away; a wink shuts that
            // one, a blink both.
            bool b = q.Blink > 0; Eye(10, 8.5f, 12.5f, b); Eye(44, 7.2f, 12, b || h.Face == Face.Wink);
            // Sets the brow slope. Grim (7) puts the left brow's outer end at -72.8 and its inner
            // end at -66.5, a frown; Grin (-2) gives -69.2 and -71, which lifts the inner ends.
            float an = h.Face == Face.Grim ? 7 : h.Face == Face.Grin ? -2 : 2;
            p.Stroke(P($"M-5 {-70 - an * .4f}Q8 {-76} 22 {-70 + an * .5f}"), 6.5f, line);
            p.Stroke(P($"M36 {-70 + an * .5f}Q46 {-76} 56 {-71 - an * .4f}"), 6f, line);
        }
        if (h.Kin == Kin.Human) p.Stroke(P("M33-34Q39-32 35-28"), 3.6f, Ink.Shade(h.Skin, 1.15f));
        switch (h.Face)
        {
            // Teeth and tongue are larger than the mouth and clipped to its outline, so the same
            // shape is written twice and both copies must match.
            case Face.Grin: p.Dot(S("14,-21! 46,-22! 42,-8 28,-3 18,-10"), Ink.Line); p.Clip(S("14,-21! 46,-22! 42,-8 28,-3 18,-10"), () => { p.Dot(Box(10, -24, 40, 8, 0), White); p.Dot(Oval(30, -2, 10, 6), Ink.C("#FF6B7A")); }); break;
            case Face.Grim: p.Stroke(P("M18-13Q30-18 42-12"), 4.5f, Ink.Line); break;
            // The beard uses the hair colour even when Hair is None, so a bald hero still needs a
            // fitting HairCol.
            case Face.Beard: p.Draw(S("-26,-34! -6,-22 12,-24 28,-20 48,-26 60,-34! 58,-2 36,20 8,20 -20,6"), h.HairCol); p.Stroke(P("M20-8Q30-4 42-9"), 4.5f, Ink.Line); break;
            default: p.Stroke(P("M18-15Q32-6 44-17"), 4.5f, Ink.Line); break;
        }
    }

    static void Robot(Pen p, HeroSpec h, Pose q)
    {
        // The antenna comes before the shell, which then hides its foot.
        p.Draw(Limb(-18, -104, -26, -128, 4, 3), Steel, Look.Small); p.Draw(Oval(-27, -133, 9, 9), h.Accent, new Look { Depth = 4, Rim = 3, Gloss = .6f }); p.Glow(-27, -133, 22, h.Accent, .6f);
        p.Draw(S("-50,-90 -36,-104 30,-108 54,-96 62,-60 58,-18 42,0 -28,2 -48,-12 -54,-50", k: .3f), h.Skin, Look.Metal);
        p.Draw(Oval(-34, -46, 13, 17), h.Accent, Look.Metal);
        p.Draw(S("-6,-70 20,-76 58,-72 63,-50 56,-30 20,-27 -4,-32 -10,-50"), Ink.C("#231B4A"), new Look { Depth = 5, Rim = 3, Bounce = .5f });
        // A blink turns the two tall lights into flat bars and drops their glow.
        var e = Ink.C("#6CF7E4"); if (q.Blink > 0) { p.Dot(Box(4, -53, 18, 5, 2), e); p.Dot(Box(36, -53, 16, 5, 2), e); }
        else { p.Dot(Box(6, -62, 13, 21, 6), e); p.Dot(Box(38, -62, 12, 21, 6), e); p.Glow(13, -52, 22, e, .45f); p.Glow(44, -52, 22, e, .45f); }
        for (int i = 0; i < 4; i++) p.Dot(Box(14 + i * 9, -18, 5, 10, 2), Ink.Shade(h.Skin, 1.4f));
    }

    /// <summary>
    /// A separate step after Head, so the fringe can fall over forehead and brows.
    /// </summary>
    internal static void HairFront(Pen p, HeroSpec h)
    {
        var c = h.HairCol; var L = new Look { Depth = 9, Rim = 5, Bounce = .3f };
        // Under these four hats the full hairstyle would stick out through the shell, so just a
        // lock by the temple is drawn.
        if (h.Gear is Gear.HardHat or Gear.Hood or Gear.Beanie or Gear.Horns && h.Hair != Hair.None)
        { if (h.Hair != Hair.None) p.Draw(S("-52,-84! -20,-90! -26,-60 -38,-40! -42,-50 -54,-34! -60,-60"), c, L); return; }
        switch (h.Hair)
        {
            case Hair.Spiky: p.Draw(S("62,-70! 54,-84 36,-78! 22,-90 2,-72! -10,-84 -22,-52! -30,-62 -40,-30! -58,-34! -54,-52 -82,-54! -64,-76 -88,-96! -56,-100 -62,-130! -24,-118 -10,-144! 14,-120 44,-136! 48,-112 72,-104!"), c, L); break;
            case Hair.Bob: p.Draw(S("60,-68! 44,-88 20,-78 -4,-60 -20,-72! -24,-30 -30,0! -56,0 -70,-34 -66,-80 -36,-114 8,-124 46,-112 66,-84"), c, L); break;
            // The band sits at the root of the tail that HairBack draws; the two must move
            // together.
            case Hair.Tail: p.Draw(S("62,-66! 56,-86 30,-88 6,-70! -8,-78 -26,-56! -34,-44 -46,-40! -60,-66 -50,-100 -10,-122 34,-118 62,-96"), c, L); p.Draw(Limb(-50, -92, -46, -74, 8, 8), h.Accent, Look.Small); break;
            case Hair.Long: p.Draw(S("62,-64! 50,-90 30,-92 8,-62! 0,-80 -18,-50 -28,10! -50,14! -66,-30 -62,-82 -34,-116 8,-126 48,-112 66,-86"), c, L); break;
            case Hair.Mohawk: p.Draw(S("48,-96! 20,-98 -20,-92 -50,-62! -74,-66! -72,-96 -92,-112! -60,-122 -62,-150! -30,-138 -16,-166! 8,-140 36,-158! 42,-128 66,-126!"), c, L); break;
            case Hair.Curls:
                // Eight circles are joined into one path before drawing, so the ink runs round the
                // whole mass instead of round each curl.
                var k = Oval(-40, -66, 24, 24); foreach (var (x, y, r) in new[] { (-46f, -92f, 24f), (-22f, -112f, 26f), (10f, -120f, 27f), (40f, -108f, 23f), (56f, -90f, 16f), (-14f, -84f, 18f), (16f, -92f, 16f) }) k = k.Op(Oval(x, y, r, r), SKPathOp.Union);
                p.Draw(k, c, L); break;
            case Hair.Slick: p.Draw(S("-52,-84! -30,-84 -24,-40! -42,-36! -58,-54"), Ink.Shade(c, .9f), Look.Small); p.Draw(S("58,-82! 30,-92 -10,-86 -34,-72! -52,-66! -88,-74! -70,-90 -84,-104! -54,-108 -20,-124 30,-132 72,-118! 60,-108 78,-94!"), c, L); p.Stroke(S("-56,-84 -10,-102 40,-106", false), 4, Ink.Shade(c, .9f)); p.Stroke(S("-36,-96 0,-114 40,-118", false), 3, Ink.Shade(c, .9f)); break;
            case Hair.Buns: p.Draw(S("60,-68! 50,-90 28,-84 18,-72! 4,-88 -18,-72 -30,-44! -48,-40! -58,-70 -44,-104 4,-120 46,-108 64,-86"), c, L); break;
        }
    }

    /// <summary>
    /// Uses the same neck frame and HeadK scale as the head, so a hat follows the skull. None
    /// matches no case.
    /// </summary>
    internal static void GearOn(Pen p, HeroSpec h)
    {
        var a = h.Accent; var M = Look.Metal;
        switch (h.Gear)
        {
            case Gear.Goggles:
                p.Draw(S("-56,-86! 0,-98 62,-88! 62,-76! 0,-84 -56,-72!"), Leather, Look.Small);
                // The lenses sit at y -91, pushed up on the forehead and clear of the eyes near
                // -47. The glass is 6 smaller in radius than its rim: 12 and 9.
                foreach (var (x, r) in new[] { (10f, 18f), (46f, 15f) }) { p.Draw(Oval(x, -91, r, r), Ink.C("#D9A441"), Look.Small); p.Draw(Oval(x, -91, r - 6, r - 6), Ink.C("#58D7F0"), new Look { Depth = 4, Rim = 0, Gloss = .8f }); }
                break;
            case Gear.Cap: p.Draw(S("-56,-78! -54,-112 -16,-134 30,-130 58,-104 62,-80!"), a); p.Draw(S("8,-84! 56,-94 98,-82 102,-70! 56,-74 14,-70!"), Ink.Shade(a, .5f), Look.Small); p.Draw(Oval(34, -106, 12, 12), White, Look.Small); break;
            case Gear.HardHat: p.Draw(S("-60,-76! -58,-116 -18,-142 30,-138 62,-108 66,-78!"), a, new Look { Depth = 11, Rim = 6, Gloss = .6f }); p.Draw(Limb(-64, -76, 76, -78, 7, 7), Ink.Shade(a, .3f), Look.Small); p.Draw(S("-6,-144! 12,-146! 18,-82! -4,-82!"), Ink.Lit(a, .6f), Look.Small); p.Draw(Oval(40, -102, 14, 14), Ink.C("#FFF3B0"), new Look { Depth = 4, Rim = 3 }); p.Glow(44, -102, 34, Ink.C("#FFE88A"), .6f); break;
            // The front half of the hood leaves the face open, and the trim line follows the edge
            // of that opening; change both together.
            case Gear.Hood: p.Draw(S("66,-58! 58,-84 34,-92 2,-88 -22,-70 -30,-40 -22,-6 0,8! -34,18 -66,4 -78,-40 -74,-92 -96,-128! -44,-134 12,-140 56,-122 78,-86"), h.Main, new Look { Depth = 11, Rim = 6 }); p.Stroke(S("66,-62 56,-88 32,-97 0,-93 -27,-73 -35,-40 -28,-6", false), 5, h.Accent); break;
            // The ear cup lies over the human ear at about (-30, -42), so it must follow if the
            // ear moves.
            case Gear.Phones: p.Draw(S("-42,-54 -50,-100 -6,-136 44,-120 56,-96! 46,-92! 36,-108 -4,-122 -36,-94 -28,-54"), Steel, Look.Small); p.Draw(Oval(-34, -46, 18, 22), a, new Look { Depth = 7, Rim = 4, Gloss = .5f }); break;
            case Gear.Bandana: p.Draw(S("-50,-70 -84,-86! -76,-66 -92,-52! -52,-56"), a, Look.Small); p.Draw(S("-54,-78! -20,-100 30,-104 62,-90! 62,-74! 20,-86 -20,-82 -52,-62!"), a, Look.Small); break;
            case Gear.GasMask:
                p.Draw(S("-8,-40 14,-52 50,-50 66,-36 62,-8 40,10 8,8 -8,-12"), Ink.C("#5D5A7E"), new Look { Depth = 7, Rim = 4 });
                p.Draw(Oval(44, -12, 19, 18), Steel, M); p.Draw(Oval(44, -12, 10, 9), a, Look.Small); p.Stroke(P("M-50-46L-8-34"), 6, Ink.C("#3C3560")); break;
            // The horns go first so that the helmet and its band cover their roots.
            case Gear.Horns: p.Draw(S("-44,-92 -78,-104 -92,-146! -62,-128 -30,-118"), White); p.Draw(S("40,-114 66,-128 84,-158! 90,-120 62,-90"), White); p.Draw(S("-60,-68! -56,-112 -16,-136 32,-132 62,-104 66,-70! 40,-80! 30,-68! 4,-78"), Steel, new Look { Depth = 11, Rim = 5, Gloss = .5f }); p.Draw(S("-62,-82! 0,-92 68,-84! 66,-70! 0,-76 -60,-66!"), a, Look.Small); break;
            case Gear.Brim: p.Draw(S("-42,-92! -44,-132 -14,-150 8,-140 34,-152 50,-128 54,-94!"), a); p.Draw(S("-44,-104! 0,-112 54,-106! 54,-94! 0,-98 -43,-92!"), Ink.C("#FFC83D"), Look.Small); p.Draw(S("-94,-100 -50,-96 4,-102 60,-96 104,-108 84,-78 30,-74 -30,-74 -76,-80"), a); break;
            case Gear.Beanie: p.Draw(Oval(0, -142, 15, 14), White, Look.Small); p.Draw(S("-56,-78! -56,-112 -18,-136 30,-134 60,-106 63,-80!"), a); p.Draw(S("-60,-92! 0,-100 66,-94! 66,-74! 0,-80 -60,-72!"), Ink.Lit(a, .7f)); break;
            case Gear.Crown: p.Draw(S("-38,-96! -48,-140! -20,-120! 4,-152! 26,-122! 54,-142! 50,-98! 6,-106"), Ink.C("#FFC83D"), M); p.Draw(Oval(6, -116, 8, 9), Ink.C("#FF4F6D"), new Look { Depth = 3, Rim = 2, Gloss = .7f }); break;
        }
    }

    /// <summary>
    /// Draws around the weapon's anchor with the barrel along positive x. The grip points in Draw
    /// are given in this same frame, so moving a handle here means moving its grip there. The tier
    /// picks the light colour: amber for 0, cyan for 1, pink otherwise.
    /// </summary>
    internal static void Weapon(Pen p, HeroSpec h)
    {
        var a = h.Accent; var m = h.Trim; int t = h.WeaponTier; var glow = t switch { 0 => Ink.C("#FFD24A"), 1 => Ink.C("#5FE3FF"), _ => Ink.C("#FF6BD6") };
        switch (h.Arm)
        {
            // The tier 2 cases carry a guard and must stand before the plain case of the same arm,
            // which would otherwise take them.
            case Arm.Saw when t == 2: // disc saw on a forked arm
                p.Draw(Limb(20, -10, 92, -10, 9, 8), Gun, Look.Small); p.Draw(Limb(20, 10, 92, 10, 9, 8), Gun, Look.Small);
                // 36 points, 10 degrees apart, alternate between radius 45 and 35, which makes 18
                // teeth around (100, 0).
                var disc = new SKPath(); for (int i = 0; i < 36; i++) { float an = i * MathF.PI / 18, r = i % 2 == 0 ? 45 : 35; var q = new SKPoint(100 + MathF.Cos(an) * r, MathF.Sin(an) * r); if (i == 0) disc.MoveTo(q); else disc.LineTo(q); } disc.Close();
                p.Draw(disc, Ink.C("#C9D3E6"), new Look { Depth = 5, Rim = 3 }); p.Dot(Oval(100, 0, 24, 24), glow); p.Dot(Oval(100, 0, 17, 17), Steel); p.Dot(Oval(100, 0, 6, 6), Ink.Line); p.Glow(100, 0, 46, glow, .45f);
                p.Draw(S("-28,-14 -10,-26 26,-28 44,-14 44,16 26,28 -16,26 -30,10"), a, new Look { Depth = 8, Rim = 5, Gloss = .5f }); p.Draw(Limb(12, -32, 36, -26, 6, 6), Gun, Look.Small); break;
            case Arm.Saw:
                // bar with teeth
                var teeth = new SKPath(); float len = 104 + t * 12; teeth.MoveTo(26, -17);
                // Teeth are 13 wide. At tier 0 len is 104, so x runs from 26 to 91 and gives six
                // teeth ending exactly at 104; tier 1 has len 116 and gets a seventh, ending at
                // 117.
                for (float x = 26; x < len; x += 13) { teeth.LineTo(x + 4, -27); teeth.LineTo(x + 13, -17); }
                // After the tip at len + 22 the lower edge runs back towards the body with
                // mirrored teeth; at tier 0 it ends at x 26, under the start.
                teeth.LineTo(len + 22, 0); for (float x = len; x > 26; x -= 13) { teeth.LineTo(x - 4, 27); teeth.LineTo(x - 13, 17); }
                teeth.Close(); p.Draw(teeth, Ink.C("#C9D3E6"), new Look { Depth = 4, Rim = 2 });
                p.Draw(S($"26,-13! {len - 4},-13 {len + 11},0 {len - 4},13 26,13!"), Steel, new Look { Depth = 6, Rim = 3, Gloss = .4f });
                // Tier 0 has just the dark slot; from tier 1 a lit strip lies inside it, so the
                // slot stays visible as a rim.
                p.Dot(Box(44, -4, len - 58, 8, 4), Ink.Line.A(.55f)); if (t > 0) { p.Dot(Box(44, -3, len - 58, 6, 3), glow); p.Glow(80, 0, 44, glow, .35f); }
                // The housing comes after the blade and covers its rear end, so the open start at
                // x 26 is hidden.
                p.Draw(S("-26,-14 -10,-24 30,-26 42,-14 42,16 24,26 -16,24 -28,10"), a, new Look { Depth = 8, Rim = 5, Gloss = .5f });
                p.Draw(Box(-2, -8, 28, 8, 4), Ink.Shade(a, 1.2f), Look.FlatNoInk); p.Draw(Box(-2, 5, 28, 8, 4), Ink.Shade(a, 1.2f), Look.FlatNoInk);
                p.Draw(Limb(14, -30, 36, -24, 6, 6), Gun, Look.Small); break;
            case Arm.Pistol when t == 2: // ray gun: bulb, fins, emitter
                p.Draw(S("-12,-4! 10,-4! 6,28! -16,26!"), Leather, Look.Small); p.Draw(S("-26,-44! 4,-30! -10,-18!"), a, Look.Small);
                p.Draw(S("-22,-18 -4,-34 28,-30 50,-18 28,-4 -6,-2"), m, new Look { Depth = 6, Rim = 4, Gloss = .6f }); p.Draw(Limb(48, -18, 62, -18, 7, 5), Gun, Look.Small); foreach (var x in new[] { 46f, 58f }) p.Draw(Oval(x, -18, 4.5f, 13), a, Look.Small);
                p.Draw(Oval(76, -18, 10, 10), glow, new Look { Depth = 4, Rim = 3, Gloss = .8f }); p.Glow(76, -18, 34, glow, .6f); break;
            case Arm.Pistol:
                p.Draw(S("-12,-4! 10,-4! 6,28! -16,26!"), Leather, Look.Small);
                p.Draw(S("-18,-24 -8,-28! 50,-28! 54,-22 54,-6 44,-2! -16,-2!"), m, new Look { Depth = 6, Rim = 4, Gloss = .5f });
                // The barrel grows by 6 per tier: 16 at tier 0, 22 at tier 1.
                p.Draw(Box(48, -24, 16 + t * 6, 16, 5), Gun, Look.Small);
                p.Draw(Box(2, -22, 30, 10, 5), t == 0 ? a : glow, Look.Small); if (t > 0) p.Glow(17, -17, 30, glow, .5f);
                if (t > 1) p.Draw(S("-10,-28! 30,-28! 22,-40 0,-40"), a, Look.Small); break;
            case Arm.Rifle when t == 2: // rail gun: two rails with light between them
                p.Draw(S("-56,-16! -14,-16! -10,12! -34,8! -44,22! -60,18!"), a, Look.Std);
                // The light goes down before the rails, which overlap its edges so that it seems
                // to shine from between them.
                p.Dot(Box(40, -12, 96, 14, 2), glow); p.Draw(S("-22,-18 40,-22! 142,-20! 150,-12! 40,-9!"), m, new Look { Depth = 5, Rim = 3 }); p.Draw(S("-22,10 40,14! 128,12! 136,4! 40,1!"), m, new Look { Depth = 5, Rim = 3 });
                p.Draw(Box(-24, -20, 66, 34, 10), m, new Look { Depth = 7, Rim = 4, Gloss = .4f }); foreach (var x in new[] { 62f, 86f, 110f }) p.Draw(Box(x, -24, 9, 40, 4), a, Look.Small); p.Draw(Box(-4, -38, 40, 14, 7), Gun, Look.Small); p.Draw(S("-6,12! 10,12! 4,30! -10,28!"), Leather, Look.Small); p.Glow(100, -4, 60, glow, .4f); break;
            default:
                p.Draw(S("-52,-8! -14,-12! -10,10! -30,14 -54,22!"), a, Look.Std);
                p.Draw(Box(-22, -14, 92, 22, 6), m, new Look { Depth = 6, Rim = 4, Gloss = .3f });
                p.Draw(S("-6,6! 10,6! 4,26! -10,24!"), Leather, Look.Small);
                // Barrel length and muzzle position both grow by 8 per tier, so the muzzle piece
                // stays on the barrel's end.
                p.Draw(Box(66, -9, 62 + t * 8, 11, 4), Gun, Look.Small); p.Draw(Box(120 + t * 8, -14, 22, 21, 5), t == 0 ? Steel : a, Look.Small);
                p.Draw(Box(2, -36, 52, 16, 7), Gun, Look.Small); p.Draw(Box(46, -39, 14, 22, 5), a, Look.Small); p.Dot(Oval(57, -28, 3, 7), Ink.C("#7FF3FF")); p.Draw(Box(18, -22, 14, 10, 2), Gun, Look.Small);
                // The side panel is plain at tier 0 and becomes a lit cell with a glow from tier
                // 1.
                p.Draw(Box(24, -8, 34, 8, 4), t == 0 ? Ink.Shade(m, 1.1f) : glow, Look.FlatNoInk); if (t > 0) p.Glow(41, -4, 30, glow, .45f); break;
        }
    }
}
