/*
 * Draws monsters from a short description, and one large boss from fixed shapes. Draw stretches
 * the canvas, asks Groups for five drawing actions ordered back to front, and lets Pen.Compose run
 * them for ink and fill. Groups picks the outline, the parts around it and the face position by
 * body kind; crest, limbs, markings and face come from helpers that draw through the same Pen.
 * Boss shares the Pen and its passes but takes no MonsterSpec. Actions run three times per
 * drawing, so they must repeat exactly and leave the canvas transform as they found it.
 */
using SkiaSharp;
namespace Preview;
using static Pen;

public enum Body { Drop, Cap, Egg, Shell, Cactus, Wisp, Cube, Bat }
public enum EyeKind { One, Two, Three, Angry, Sleepy }
public enum Mouth { Fangs, Grin, Tusk, Ooh, Zip }
public enum Crest { None, Horns, Spikes, Sprout, Antenna, Ears, Candle }
/// <summary>
/// W and H stretch the monster about its origin on the ground, and Scale then sizes it evenly. W
/// and H must be above zero, because the face divides by them. Marks is 1 for stripes and 2 for
/// spots; other values draw none, and only Drop, Egg and Bat bodies use it.
/// </summary>
public record MonsterSpec(string Name, Body Body, SKColor Main, SKColor Accent, EyeKind Eyes, Mouth Mouth, Crest Crest, float W = 1, float H = 1, int Marks = 0, float Scale = 1);

public static class MonsterArt
{
    static readonly SKColor White = Ink.C("#FFF8EA");
    /// Faces left, towards the heroes; origin on the ground.
    public static void Draw(SKCanvas cv, MonsterSpec m)
    { cv.Save(); cv.Scale(m.W * m.Scale, m.H * m.Scale); var p = new Pen(cv); p.Compose(Groups(p, m, out _)); cv.Restore(); }

    /// Crest, limbs behind, body, cap, face; and the top of the head.
    internal static Action[] Groups(Pen p, MonsterSpec m, out float top)
    {
        // Defaults for bodies that do not set their own. The actions draw through p, so the caller
        // must Compose them on that same Pen.
        float fx = -14, fy = -62, eye = 1;  // where the face sits
        // behind and front start as empty actions, so a body without such parts still fills its
        // slot in the result.
        Action body, behind = () => { }, front = () => { }; SKPath skin;
        var big = new Look { Depth = 13, Rim = 7, Bounce = .45f, Gloss = .55f };
        switch (m.Body)
        {
            case Body.Drop:
                skin = S("0,-128 34,-108 56,-66 70,-22 62,-2! -62,-2! -72,-24 -58,-68 -34,-110");
                behind = () => p.Draw(S("-84,-2! -80,-14 -60,-18 60,-18 84,-14 90,-2!"), Ink.Shade(m.Main, .7f));
                body = () => { p.Draw(skin, m.Main, big); Marks(p, m, skin); p.Dot(Oval(36, -30, 7, 8), Ink.Lit(m.Main, .9f)); p.Dot(Oval(24, -16, 4, 4), Ink.Lit(m.Main, .9f)); }; break;
            case Body.Cap:
                // Here skin is only the stalk. The face is lowered and shrunk to fit it, and the
                // cap itself is drawn by front.
                skin = S("-36,-70! 38,-70! 44,-30 40,-2! -38,-2! -44,-30"); fy = -40; eye = .86f;
                body = () => { Feet(p, m, 24); p.Draw(skin, Ink.Mix(White, m.Accent, .3f), big); };
                front = () => { var c = S("-92,-62! -88,-100 -46,-138 6,-146 58,-132 92,-94 94,-60! 50,-68 0,-62 -52,-68"); p.Draw(c, m.Main, big); p.Clip(c, () => { foreach (var (x, y, r) in new[] { (-50f, -98f, 15f), (2f, -120f, 18f), (52f, -92f, 16f), (-10f, -80f, 9f), (84f, -70f, 9f) }) { p.Dot(Oval(x, y, r, r * .85f), White); p.Dot(Oval(x + 3, y + 3, r * .7f, r * .55f), Ink.Shade(White, .25f)); } }); }; break;
            case Body.Egg:
                skin = S("0,-142 44,-120 66,-74 56,-26 26,-10 -28,-10 -58,-28 -66,-76 -42,-122"); fy = -86;
                behind = () => { Arms(p, m, 58, -60); }; body = () => { Feet(p, m, 28); p.Draw(skin, m.Main, big); Marks(p, m, skin); p.Dot(S("-40,-36 0,-52 36,-36 24,-12! -28,-12!"), Ink.Mix(m.Main, White, .5f)); }; break;
            case Body.Shell:
                // Here skin is only the head and neck, reaching out to the left, so the face moves
                // there at .7 size. The shell is painted after it and hides the neck's end.
                skin = S("-40,-22! -96,-24 -104,-52 -84,-76 -50,-70 -30,-40"); fx = -72; fy = -54; eye = .7f;
                behind = () => { foreach (var x in new[] { -34f, 4f, 42f }) p.Draw(Limb(x, -24, x - 8, -6, 11, 9), Ink.Shade(m.Accent, .5f), Look.Small); };
                body = () => { p.Draw(skin, m.Accent, big); var s = S("-66,-16! -62,-70 -28,-114 18,-120 62,-92 84,-44 82,-14! 8,-8"); p.Draw(s, m.Main, big); p.Clip(s, () => { p.Stroke(P("M-58-52Q6-34 84-52M-20-112Q-8-60-22-10M36-110Q44-60 34-10"), 6, Ink.Shade(m.Main, 1.2f)); }); }; break;
            case Body.Cactus:
                skin = S("-2,-158 34,-140 42,-90 44,-40 38,-4! -40,-4! -46,-40 -44,-92 -36,-140"); fy = -92;
                behind = () => { p.Draw(S("30,-52! 66,-50 74,-96 92,-100 104,-84 98,-36 70,-22 32,-24!"), Ink.Shade(m.Main, .35f)); p.Draw(S("-34,-44! -64,-42 -70,-78 -86,-82 -98,-68 -92,-28 -66,-14 -34,-16!"), m.Main); };
                // The ribs bow outwards because the control point lies at 1.3x: the rib at 28 is
                // pulled towards 36.4 halfway up. The clip trims them to the body.
                body = () => { p.Draw(skin, m.Main, big); p.Clip(skin, () => { foreach (var x in new[] { -24f, 4f, 28f }) p.Stroke(P($"M{x}-156Q{x * 1.3f}-80 {x}-2"), 4, Ink.Shade(m.Main, .7f)); }); foreach (var (x, y) in new[] { (-40f, -118f), (38f, -118f), (-43f, -56f), (44f, -64f), (14f, -30f), (-16f, -36f) }) p.Stroke(P($"M{x - 5} {y}L{x + 5} {y}M{x} {y - 5}L{x} {y + 5}"), 3, White); };
                break;
            case Body.Wisp:
                skin = S("0,-168 42,-146 60,-96 56,-56 74,-22! 44,-38 30,-10! 10,-34 -14,-6! -28,-36 -62,-24! -56,-60 -60,-100 -40,-148"); fy = -104;
                // The glow belongs to the group behind, so the body's fill covers its middle and
                // it shows as a halo.
                behind = () => { Arms(p, m, 52, -78); p.Glow(0, -90, 130, m.Accent, .4f); }; body = () => { p.Draw(skin, m.Main, big); }; break;
            case Body.Cube:
                // A k of .3 instead of .36 shortens the curve handles, which keeps the sides
                // closer to straight.
                skin = S("-66,-122 0,-128 66,-122 70,-66 66,-12 0,-8 -66,-12 -70,-66", k: .3f); fy = -76;
                behind = () => { Arms(p, m, 66, -60); }; body = () => { Feet(p, m, 34); p.Draw(skin, m.Main, new Look { Depth = 14, Rim = 7, Bounce = .4f, Gloss = .3f }); p.Clip(skin, () => { p.Stroke(P("M-70-30L70-30M30-128L22-92L36-76M-50-12L-44-30"), 5, Ink.Shade(m.Main, 1f)); }); foreach (var (x, y) in new[] { (-54f, -108f), (54f, -108f), (-54f, -20f), (54f, -20f) }) p.Draw(Oval(x, y, 5, 5), m.Accent, Look.Small); }; break;
            // Bat lands here, as would any value without a case. Its feet end above y = 0, so it
            // hovers.
            default:
                skin = S("0,-140 36,-126 50,-92 36,-58 0,-48 -38,-58 -50,-92 -36,-126"); fy = -96; eye = .9f;
                behind = () => { p.Draw(S("30,-104! 84,-148! 122,-140 130,-84! 108,-92 98,-66! 78,-82 62,-58! 40,-74"), m.Accent); p.Draw(S("-30,-104! -84,-148! -122,-140 -130,-84! -108,-92 -98,-66! -78,-82 -62,-58! -40,-74"), m.Accent); };
                body = () => { p.Draw(Limb(-14, -52, -16, -38, 6, 5), Ink.Shade(m.Main, .6f), Look.Small); p.Draw(Limb(14, -52, 16, -38, 6, 5), Ink.Shade(m.Main, .6f), Look.Small); p.Draw(skin, m.Main, big); Marks(p, m, skin); }; break;
        }
        // The crest stands on this height. For Cap and Shell, skin tops out near -70 and -76, well
        // below the real crown, so fixed heights replace it.
        top = skin.Bounds.Top; if (m.Body == Body.Cap) top = -146; if (m.Body == Body.Shell) top = -118;
        // A lambda cannot capture an out parameter, so the crest action uses this copy.
        float crown = top;
        // Order decides what covers what: the crest comes first so that the head hides its base,
        // and the face comes last. Only Cap sets front, which then runs as the fourth group and
        // gets its own ink line against the stalk.
        return [() => CrestBack(p, m, crown), behind, body, () => { if (m.Body == Body.Cap) front(); }, () => { if (m.Body != Body.Cap) front(); FaceOf(p, m, fx, fy, eye); }];
    }
    /// <summary>
    /// The right foot comes first and darker, as the far one. Both have the same shape, shifted
    /// rather than mirrored, so both toes point left. With d = 24 they span 0 to 40 and -48 to -8.
    /// </summary>
    static void Feet(Pen p, MonsterSpec m, float d) { foreach (var s in new[] { 1, -1 }) p.Draw(S($"{s * d - 20},0! {s * d - 24},-12 {s * d - 4},-22 {s * d + 14},-16 {s * d + 16},0!"), s > 0 ? Ink.Shade(m.Accent, .5f) : m.Accent, Look.Small); }
    /// <summary>
    /// (x, y) is the right shoulder and -x the left one. Callers run this in the group behind the
    /// body, which hides the shoulders.
    /// </summary>
    static void Arms(Pen p, MonsterSpec m, float x, float y)
    {
        p.Draw(Limb(x, y, x + 22, y + 18, 11, 13), Ink.Shade(m.Main, .5f), Look.Small);
        p.Draw(Limb(-x, y, -x - 24, y + 10, 12, 15), m.Main, Look.Small);
        // The claws step 6 right and 9 down. Their bases lie inside the hand: for x = 58 the
        // hand's edge is at -97, and the first claw runs from about -92 to its tip at -108.
        foreach (var i in new[] { 0, 1, 2 }) p.Draw(S($"{-x - 36 + i * 6},{y + 2 + i * 9}! {-x - 50 + i * 6},{y + 10 + i * 9}! {-x - 32 + i * 6},{y + 12 + i * 9}!"), White, Look.Small);
    }
    static void Marks(Pen p, MonsterSpec m, SKPath skin) => p.Clip(skin, () =>
    {
        var b = skin.Bounds; var c = Ink.Mix(m.Main, m.Accent, .75f);
        // The wedges start 6 beyond the right edge of the bounds, so the clip cuts them flush with
        // the outline and they seem to wrap around from behind.
        if (m.Marks == 1) for (int i = 0; i < 3; i++) p.Dot(S($"{b.Right + 6},{b.Top + 26 + i * 26}! {b.Right - 34 + i * 4},{b.Top + 34 + i * 27}! {b.Right + 6},{b.Top + 42 + i * 26}!"), c);
        // Spots are placed by fractions of the bounds, so they follow the body's size. Fractions
        // of .68 and up keep them on the right, away from the face.
        if (m.Marks == 2) foreach (var (x, y, r) in new[] { (.78f, .3f, 9f), (.9f, .52f, 12f), (.68f, .16f, 6f), (.8f, .76f, 8f) }) p.Dot(Oval(b.Left + b.Width * x, b.Top + b.Height * y, r, r), c);
    });
    static void CrestBack(Pen p, MonsterSpec m, float y)
    {
        var a = m.Accent; var L = new Look { Depth = 6, Rim = 4 };
        // y is the top of the head, and the shapes reach below it to tuck in behind. With y =
        // -128, the left horn's tip is at -164 and its base goes down to -94. None has no case and
        // draws nothing.
        switch (m.Crest)
        {
            case Crest.Horns: p.Draw(S($"-14,{y + 16}! -40,{y - 2} -64,{y - 36}! -72,{y + 8} -40,{y + 34}!"), White, L); p.Draw(S($"14,{y + 16}! 40,{y - 2} 62,{y - 38}! 72,{y + 8} 42,{y + 34}!"), White, L); break;
            case Crest.Spikes: p.Draw(S($"-34,{y + 24}! -38,{y - 14}! -16,{y + 2}! -2,{y - 34}! 16,{y + 2}! 44,{y - 14}! 44,{y + 20}! 74,{y + 20}! 56,{y + 44}! 78,{y + 62}! 40,{y + 70}! 0,{y + 40}!"), a, L); break;
            case Crest.Sprout: p.Draw(Limb(0, y + 8, 4, y - 20, 5, 4), Ink.Shade(a, .4f), Look.Small); p.Draw(S($"4,{y - 18}! -14,{y - 44} -48,{y - 40}! -36,{y - 16}"), a, L); p.Draw(S($"4,{y - 18}! 14,{y - 50} 52,{y - 50}! 40,{y - 20}"), Ink.Lit(a, .4f), L); break;
            case Crest.Antenna: foreach (var s in new[] { -1, 1 }) { p.Draw(Limb(s * 16, y + 12, s * 34, y - 26, 4.5f, 3.5f), Ink.Shade(m.Main, .8f), Look.Small); p.Draw(Oval(s * 36, y - 34, 11, 11), a, new Look { Depth = 4, Rim = 3, Gloss = .7f }); p.Glow(s * 36, y - 34, 26, a, .5f); } break;
            case Crest.Ears: p.Draw(S($"-30,{y + 30}! -66,{y - 34}! -6,{y + 6}!"), m.Main, L); p.Draw(S($"30,{y + 30}! 66,{y - 34}! 6,{y + 6}!"), Ink.Shade(m.Main, .3f), L); p.Dot(S($"-30,{y + 18}! -54,{y - 18}! -14,{y + 8}!"), a); break;
            case Crest.Candle: p.Draw(Box(-12, y - 30, 24, 44, 5), White, L); p.Draw(S($"0,{y - 70}! 14,{y - 46} 0,{y - 32} -14,{y - 46}"), Ink.C("#FFB02E"), L); p.Glow(0, y - 48, 50, Ink.C("#FF8A2E"), .7f); break;
        }
    }
    static void FaceOf(Pen p, MonsterSpec m, float x, float y, float k)
    {
        // The canvas is already stretched by W and H, which would distort the face. Dividing by
        // each and multiplying by g leaves g both ways: with W = 1.44 and H = 1, g is 1.2, the
        // extra x scale is .833, and 1.44 * .833 = 1.2. The position still follows the stretch, as
        // Translate comes first.
        p.Cv.Save(); p.Cv.Translate(x, y); float g = MathF.Sqrt(m.W * m.H); p.Cv.Scale(k * g / m.W, k * g / m.H);
        var iris = Ink.Mix(m.Accent, Ink.C("#FFD24A"), .4f);
        void Eye(float ex, float ey, float r, bool half)
        {
            // The eyeball must stay outside the clip: Clip skips its action in the ink passes, so
            // the ball would lose its outline.
            var o = Oval(ex, ey, r, r * 1.08f); p.Draw(o, White, new Look { Depth = r * .25f, Rim = 0, Bounce = 0 });
            // Iris and pupil sit about a third of r to the left, so the eye looks the way the
            // monster faces.
            p.Clip(o, () => { p.Dot(Oval(ex - r * .3f, ey + r * .1f, r * .56f, r * .62f), iris); p.Dot(Oval(ex - r * .34f, ey + r * .12f, r * .32f, r * .42f), Ink.Line); p.Dot(Oval(ex - r * .5f, ey - r * .18f, r * .17f, r * .17f), SKColors.White);
                // The lid ends .15r above the eye's centre: it starts 1.3r above and is 1.15r
                // high.
                if (half) p.Dot(Box(ex - r * 1.2f, ey - r * 1.3f, r * 2.4f, r * 1.15f, 0), Ink.Shade(m.Main, .5f)); });
        }
        switch (m.Eyes)
        {
            case EyeKind.One: Eye(2, -10, 27, false); break;
            case EyeKind.Two: Eye(-20, -8, 17, false); Eye(20, -9, 15, false); break;
            case EyeKind.Three: Eye(-25, -4, 13, false); Eye(2, -17, 15, false); Eye(27, -5, 12, false); break;
            // The brows come after the eyes to overlap them, and slope down towards the middle.
            // FlatNoInk keeps them out of the ink passes.
            case EyeKind.Angry: Eye(-20, -8, 17, false); Eye(20, -9, 15, false); p.Draw(S("-44,-34! -42,-42! -2,-20! -4,-10!"), Ink.Shade(m.Main, 1.3f), Look.FlatNoInk); p.Draw(S("42,-34! 40,-42! 4,-20! 6,-10!"), Ink.Shade(m.Main, 1.3f), Look.FlatNoInk); break;
            case EyeKind.Sleepy: Eye(-20, -8, 17, true); Eye(20, -9, 15, true); break;
        }
        switch (m.Mouth)
        {
            // The teeth start at y = 14, above the lip, so the clip trims their tops to the
            // mouth's curve.
            case Mouth.Fangs: var f = S("-30,16! 0,22 30,15! 22,36 0,42 -22,36"); p.Draw(f, Ink.C("#4A1238"), Look.FlatInk); p.Clip(f, () => { p.Dot(Oval(0, 42, 16, 10), Ink.C("#FF5C7A")); foreach (var t in new[] { -22f, -7f, 8f, 21f }) p.Dot(S($"{t - 7},14! {t + 7},14! {t},29!"), White); }); break;
            case Mouth.Grin: p.Stroke(P("M-28 16Q0 40 28 14"), 5.5f, Ink.Line); p.Dot(S("-16,27! -4,30! -11,40!"), White); p.Dot(S("8,30! 19,25! 16,37!"), White); break;
            case Mouth.Tusk: p.Stroke(P("M-26 26Q0 16 26 25"), 5.5f, Ink.Line); p.Draw(S("-24,26! -12,24! -20,4!"), White, Look.Small); p.Draw(S("14,24! 25,26! 22,5!"), White, Look.Small); break;
            case Mouth.Ooh: p.Draw(Oval(0, 28, 11, 13), Ink.C("#4A1238"), Look.FlatInk); p.Dot(Oval(0, 35, 7, 5), Ink.C("#FF5C7A")); break;
            case Mouth.Zip: p.Stroke(P("M-26 24L26 22"), 5, Ink.Line); for (int i = -2; i <= 2; i++) p.Stroke(P($"M{i * 10} 17L{i * 10} 30"), 4, Ink.Line); break;
        }
        p.Cv.Restore();
    }

    /// Boss: a walking furnace. Same pen, three times the size, more layers and its own light source.
    public static void Boss(SKCanvas cv)
    {
        var p = new Pen(cv) { OuterW = 11, InnerW = 5.5f };
        var iron = Ink.C("#6A6FA3"); var dark = Ink.C("#484A7C"); var brass = Ink.C("#F0A63A"); var fire = Ink.C("#FF7A2E");
        var L = new Look { Depth = 20, Rim = 9, Bounce = .5f }; var M = new Look { Depth = 14, Rim = 7, Gloss = .4f, Bounce = .5f }; var S1 = new Look { Depth = 8, Rim = 4 };
        // One path serves the ink, the clip and the gradient, so they stay aligned when the mouth
        // changes.
        var mouth = S("-122,-196! -40,-182 44,-196! 50,-150 30,-108 -40,-92 -106,-108 -128,-150");
        p.Compose(
            () => { // chimneys
                p.Draw(Box(40, -430, 52, 120, 8), dark, L); p.Draw(Box(32, -442, 68, 26, 8), brass, S1); p.Draw(Box(104, -390, 42, 110, 8), Ink.Shade(dark, .3f), L); p.Draw(Box(97, -400, 56, 22, 7), Ink.Shade(brass, .3f), S1);
                p.Glow(66, -446, 70, fire, .6f); p.Glow(125, -402, 56, fire, .5f); },
            () => { // far arm
                p.Draw(Limb(130, -250, 190, -170, 30, 26), Ink.Shade(iron, .6f), S1); p.Draw(S("150,-170 184,-196 226,-180 238,-130 222,-88 176,-84 146,-112"), Ink.Shade(iron, .5f), L); },
            () => { foreach (var (x, k) in new[] { (70f, .5f), (-70f, 0f) }) { p.Draw(Limb(x, -80, x - 6, -40, 34, 32), Ink.Shade(dark, k), S1); p.Draw(S($"{x - 62},0! {x - 66},-30 {x - 30},-52 {x + 24},-50 {x + 48},-26 {x + 46},0!"), Ink.Shade(iron, k), M); p.Draw(Box(x - 64, -14, 112, 14, 5), Ink.Shade(brass, k), S1); } },
            () => { // boiler body
                var b = S("-10,-356 78,-334 142,-262 150,-176 116,-92 50,-60 -40,-58 -118,-84 -160,-164 -150,-262 -92,-336"); p.Draw(b, iron, L);
                // The wider dark stroke lies 4 lower than the brass one and shows beneath it as
                // the band's shadow. The clip ends both at the body's edge.
                p.Clip(b, () => { p.Stroke(P("M-170-218Q-10-186 160-222"), 16, Ink.Shade(brass, .5f)); p.Stroke(P("M-170-222Q-10-190 160-226"), 10, brass); p.Stroke(P("M60-350Q96-280 92-218M110-190Q112-120 80-70"), 6, Ink.Shade(iron, 1.2f)); });
                // The rivets dip along half a sine wave to follow the sagging band: y is -213 at
                // both ends and -196 at i = 4.
                for (int i = 0; i < 9; i++) { float x = -142 + i * 34, y = -213 + MathF.Sin(i / 8f * MathF.PI) * 17; p.Draw(Oval(x, y, 6, 6), Ink.Lit(brass, .5f), Look.Small); } },
            () => { // furnace mouth lights the body from inside
                p.Draw(mouth, Ink.C("#5A1030"), Look.FlatInk);
                // The gradient goes straight to the canvas, which ignores Pass; inside Clip it
                // runs only while filling. Its ends, -196 and -92, match the mouth's upper corners
                // and lowest point.
                p.Clip(mouth, () => { using var f = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, -196), new(0, -92), [Ink.C("#7A1638"), Ink.C("#E8392E"), Ink.C("#FF9A2E"), Ink.C("#FFE884")], [0, .4f, .72f, 1], SKShaderTileMode.Clamp) }; p.Cv.DrawPath(mouth, f);
                    p.Dot(S("-110,-90! -100,-130! -84,-112 -66,-150! -48,-114 -30,-142! -8,-112 14,-136! 34,-90!"), Ink.C("#FFF3B8").A(.85f)); });
                // The middle teeth hang up to 6 lower because the upper lip sags there. They are
                // drawn outside the clip, so they keep their ink and overlap the lip.
                for (int i = 0; i < 5; i++) { float x = -104 + i * 34; p.Draw(S($"{x - 14},{-192 + (i == 2 ? 6 : i is 1 or 3 ? 4 : 0)}! {x + 14},{-191 + (i == 2 ? 6 : i is 1 or 3 ? 3 : 0)}! {x},-156!"), White, Look.Small); }
                // The lower row is shifted 20 to the right, so its tips at y = -130 point between
                // the upper ones at -156.
                for (int i = 0; i < 4; i++) { float x = -84 + i * 34; p.Draw(S($"{x - 13},-100! {x + 13},-100! {x},-130!"), White, Look.Small); }
                p.Glow(-38, -140, 150, fire, .5f); },
            () => { // brow, eyes, crown
                foreach (var (x, r) in new[] { (-92f, 30f), (0f, 27f) }) { p.Draw(Oval(x, -258, r, r), Ink.C("#2A1440"), S1); p.Dot(Oval(x - 3, -256, r * .72f, r * .72f), fire); p.Dot(Oval(x - 5, -254, r * .45f, r * .45f), Ink.C("#FFE884")); p.Dot(Oval(x - 7, -254, r * .14f, r * .4f), Ink.Line); p.Glow(x - 4, -255, r * 2.1f, fire, .55f); }
                // The brow bar follows the eyes so that it covers their upper edge and part of
                // their glow.
                p.Draw(S("-142,-304! -136,-326! -52,-280! 52,-322! 58,-300! -46,-252!"), dark, S1);
                p.Draw(S("-96,-334! -118,-408! -74,-372! -44,-430! -10,-374! 34,-412! 24,-340! -36,-352"), brass, M); foreach (var (x, y) in new[] { (-70f, -352f), (-36f, -362f), (-2f, -354f) }) p.Draw(Oval(x, y, 9, 10), Ink.C("#FF3F6A"), new Look { Depth = 4, Rim = 2, Gloss = .8f }); },
            () => { // near fist, pauldron
                p.Draw(Limb(-168, -206, -206, -150, 28, 26), dark, S1); p.Draw(S("-146,-238 -178,-252 -214,-236 -228,-200 -222,-172! -186,-180 -150,-176!"), iron, M); p.Draw(S("-206,-238! -238,-268! -184,-250!"), brass, S1);
                // Fingers are 25 high at steps of 28, which leaves a gap of 3 between them. This
                // group is last, as the arm is nearest to the viewer.
                p.Draw(S("-150,-150 -176,-186 -226,-186 -260,-150 -262,-96 -232,-64 -178,-64 -150,-96"), iron, M); for (int i = 0; i < 3; i++) p.Draw(Box(-268, -150 + i * 28, 40, 25, 10), Ink.Lit(iron, .25f), Look.Small); p.Draw(Box(-206, -196, 54, 24, 9), brass, S1); });
    }
}
