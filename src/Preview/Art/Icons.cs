/*
 * Draws small symbols onto a SkiaSharp canvas from paths handed to a Pen. A drawing method makes
 * its own Pen and gives Compose groups of drawing calls, which run once for thick ink and again,
 * group by group, for thin ink and fills. A later group is therefore inked against the ones it
 * covers, while a seam inside one group is painted over by that group's fills. Because groups run
 * three times, they must draw the same thing each time and restore any canvas transform they
 * change.
 */
using SkiaSharp;
namespace Preview;
using static Pen;
/// Symbols in a box of 200 x 200 around the origin.
public static class Icons
{
    static readonly SKColor Gold = Ink.C("#FFC22E"), Steel = Ink.C("#9AA6C8"), White = Ink.C("#FFF8EA");
    static readonly Look Big = new() { Depth = 11, Rim = 6, Bounce = .35f };
    /// <summary>
    /// The delegate takes only a canvas, so "gem" binds to the overload that supplies the default
    /// blue.
    /// </summary>
    public static readonly (string, Action<SKCanvas>)[] All = [("coin", Coin), ("gem", Gem), ("key", Key), ("chest", Chest), ("battery", Battery), ("stone", Stone)];

    public static void Coin(SKCanvas cv)
    {
        var p = new Pen(cv);
        void One(float x, float y, float r)
        {
            p.Draw(Oval(x + 7, y + 8, r, r), Ink.C("#C9741A"), Look.FlatInk);           // thickness of the coin
            p.Draw(Oval(x, y, r, r), Gold, new Look { Depth = 8, Rim = 6, Bounce = 0 });
            p.Dot(Oval(x, y, r * .76f, r * .76f), Ink.C("#E0901F")); p.Dot(Oval(x + 2.5f, y + 3, r * .74f, r * .74f), Ink.C("#FFD65A"));
            var star = Star(x, y + 1, r * .52f, r * .25f); p.Dot(Tr(star, 3, 4), Ink.C("#B8641A")); p.Dot(star, Ink.C("#FFF1B0"));
            p.Clip(Oval(x, y, r, r), () => p.Dot(S($"{x - r},{y + r * .1f}! {x + r * .1f},{y - r}! {x + r * .45f},{y - r}! {x - r},{y + r * .5f}!"), SKColors.White.A(.28f)));
        }
        p.Compose(() => One(32, 34, 52), () => One(-14, -10, 72));
    }
    public static SKPath Star(float x, float y, float R, float r, int n = 5)
    {
        // The 2n corners alternate between R and r, starting at -90 degrees, which is straight up
        // because y grows downward. With n = 5 the step is 36 degrees: i = 0 is a tip, i = 1 an
        // inner corner.
        var q = new SKPoint[n * 2]; for (int i = 0; i < n * 2; i++) { float a = -MathF.PI / 2 + i * MathF.PI / n, k = i % 2 == 0 ? R : r; q[i] = new(x + MathF.Cos(a) * k, y + MathF.Sin(a) * k); }
        var p = new SKPath(); p.AddPoly(q);
        // The round-joined stroke of .16R pushes the edge out by .08R and blunts the tips.
        // GetFillPath turns fill plus stroke into one outline and Simplify merges its overlaps.
        using var pen = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeWidth = R * .16f, StrokeJoin = SKStrokeJoin.Round }; var o = new SKPath(); pen.GetFillPath(p, o); return o.Simplify();
    }
    public static void Gem(SKCanvas cv) => Gem(cv, Ink.C("#2FC4FF"));
    public static void Gem(SKCanvas cv, SKColor c)
    {
        var p = new Pen(cv); var o = P("M-50-62L50-62L86-18L0 78L-86-18Z");
        p.Compose(() =>
        {
            // This layer supplies the ink; Rim and Bounce at 0 skip those crescents and the tiny
            // Depth leaves hardly any shadow, because the facets tile the whole outline and bring
            // their own tones.
            p.Draw(o, c, new Look { Depth = 0.01f, Rim = 0, Bounce = 0 });
            // facets: each one flat tone, brightest to the upper left
            void F(string d, float t) => p.Dot(P(d), t > 0 ? Ink.Mix(c, SKColors.White, t) : Ink.Mix(c, Ink.C("#2B3AA8"), -t));
            // Neighbouring facets share corner points, so moving one corner means editing each
            // path that uses it, or the base shows through.
            F("M-50-62L-28-18L-86-18Z", .55f); F("M-50-62L0-62L-28-18Z", .8f); F("M0-62L30-18L-28-18Z", .35f); F("M0-62L50-62L30-18Z", .15f); F("M50-62L86-18L30-18Z", -.1f);
            F("M-86-18L-28-18L0 78Z", .22f); F("M-28-18L30-18L0 78Z", 0.01f); F("M30-18L86-18L0 78Z", -.45f);
            p.Stroke(P("M-50-62L50-62L86-18L0 78L-86-18Z"), 5, SKColors.White.A(.35f)); p.Dot(Star(-34, -38, 17, 4, 4), SKColors.White); p.Dot(Star(36, 8, 9, 2, 4), SKColors.White.A(.9f));
        });
    }
    public static void Key(SKCanvas cv)
    {
        cv.Save(); cv.RotateDegrees(38); var p = new Pen(cv);
        // Cutting the hole from the bow and merging the teeth into the shaft gives true outlines,
        // so ink and crescents follow the hole and skip the joint.
        var bow = Oval(0, -46, 42, 40).Op(Oval(0, -46, 17, 16), SKPathOp.Difference); var shaft = P("M-11-12L11-12L11 84L-11 84Z").Op(P("M8 36L40 36L40 54L8 54ZM8 64L34 64L34 82L8 82Z"), SKPathOp.Union);
        p.Compose(() => { p.Draw(shaft, Gold, new Look { Depth = 7, Rim = 5 }); p.Draw(Box(-18, -14, 36, 16, 5), Ink.C("#FF9A2E"), Look.Small); p.Draw(bow, Gold, new Look { Depth = 8, Rim = 6 }); p.Draw(Oval(0, -88, 11, 11), Ink.C("#FF4F6D"), new Look { Depth = 4, Rim = 2, Gloss = .8f }); });
        cv.Restore();
    }
    public static void Chest(SKCanvas cv)
    {
        var p = new Pen(cv); var wood = Ink.C("#B5652F");
        p.Compose(() => {
            p.Draw(S("-84,-8! -86,70! 0,76 86,70! 84,-8!"), wood, Big); foreach (var x in new[] { -52f, 30f }) p.Draw(S($"{x},-8! {x},74! {x + 22},74! {x + 22},-8!"), Gold, Look.Small);
            p.Stroke(P("M-82 22Q0 28 82 22M-82 48Q0 54 82 48"), 3.5f, Ink.Shade(wood, 1.2f).A(.7f)); },
            () => { p.Draw(S("-90,-6! -88,-44 -64,-74 0,-80 64,-74 88,-44 90,-6! 0,2"), Ink.C("#CF7836"), Big); foreach (var x in new[] { -54f, 30f }) p.Draw(S($"{x},-4! {x + 2},-76! {x + 24},-77! {x + 24},-2!"), Gold, Look.Small); p.Draw(Limb(-86, -4, 86, -4, 8, 8), Gold, Look.Small); },
            () => { p.Draw(S("-22,-22! 22,-22! 24,10 0,30 -24,10"), Ink.C("#FFDE7A"), new Look { Depth = 6, Rim = 5 }); p.Dot(Oval(0, -4, 7, 7), Ink.Line); p.Dot(P("M-4 0L4 0L6 14L-6 14Z"), Ink.Line); });
    }
    public static void Battery(SKCanvas cv)
    {
        cv.Save(); cv.RotateDegrees(12); var p = new Pen(cv);
        p.Compose(() => { p.Draw(Box(-20, -88, 40, 26, 8), Steel, Look.Metal); p.Draw(Box(-48, -70, 96, 150, 20), Ink.C("#3D4690"), Big); },
            () => { p.Draw(Box(-48, 40, 96, 40, 18), Ink.C("#2C3270"), Look.Small); var g = Box(-34, -54, 68, 96, 12); p.Draw(g, Ink.C("#7CF04A"), new Look { Depth = 8, Rim = 5, Gloss = .7f });
                p.Clip(g, () => p.Glow(0, -6, 70, Ink.C("#B8FF5A"), .45f)); p.Draw(P("M12-50L-26 4L-4 4L-13 38L26-16L4-16Z"), Ink.C("#FFF7B8"), Look.FlatInk); });
        cv.Restore();
    }
    public static void Stone(SKCanvas cv)
    {
        var p = new Pen(cv); var c = Ink.C("#8C7BFF"); var r = Ink.C("#7E88AE");
        p.Compose(() => { // crystal grown out of rock
            // Draws a crystal standing on (x, y) and tilted by a degrees. Its tip is h + 1.3w
            // above the base: for w = 25 and h = 84 that is 116.5.
            void Cr(float x, float y, float w, float h, float a, SKColor k) { cv.Save(); cv.Translate(x, y); cv.RotateDegrees(a); p.Draw(P($"M{-w} 0L{-w} {-h}L0 {-h - w * 1.3f}L{w} {-h}L{w} 0Z"), k, new Look { Depth = .01f, Rim = 0, Bounce = 0 }); p.Dot(P($"M{-w} 0L{-w} {-h}L{-w * .2f} {-h + w * .3f}L{-w * .2f} 0Z"), Ink.Mix(k, SKColors.White, .5f)); p.Dot(P($"M{w} 0L{w} {-h}L{w * .35f} {-h + w * .2f}L{w * .35f} 0Z"), Ink.Shade(k, 1f)); p.Dot(P($"M{-w} {-h}L0 {-h - w * 1.3f}L{-w * .2f} {-h + w * .3f}Z"), Ink.Mix(k, SKColors.White, .8f)); cv.Restore(); }
            Cr(-34, 34, 17, 50, -26, Ink.C("#B46BFF")); Cr(38, 34, 16, 42, 28, Ink.C("#6B7BFF")); Cr(2, 36, 25, 84, 2, c); },
            () => { p.Draw(S("-84,70! -80,36 -50,20! -22,30! 4,18! 34,30! 62,20 84,44 82,70! 0,78"), r, new Look { Depth = 10, Rim = 6 }); p.Stroke(P("M-50 22L-40 48L-56 66M34 32L28 54"), 4, Ink.Shade(r, 1.1f)); });
        // This works outside Compose because Compose leaves Pass at Fill; coming last, it adds
        // light over crystals and rock alike.
        p.Glow(0, -20, 90, c, .25f);
    }
}
