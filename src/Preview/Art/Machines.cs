/*
 * Draws turrets, a drone, an explosion and a muzzle flash from a few pose parameters. Nothing is
 * kept between calls, so animation means calling again with new values. Turret and Drone hand
 * their parts, back to front, to Pen.Compose, which repeats them for ink and fill. Burst and
 * Muzzle also draw straight on the Pen, which works because its Pass is Fill outside Compose.
 */
using SkiaSharp;
namespace Preview;
using static Pen;
/// Turrets (base + head that turns + barrel that recoils), the pet drone, and the effects.
public static class Machines
{
    static readonly SKColor Steel = Ink.C("#8E9BB8"), Gun = Ink.C("#4A4F73"), White = Ink.C("#FFF8EA");
    /// kind 0 cannon, 1 twin gun, 2 coil, 3 mortar; aim turns the head, recoil 0..1 pulls the barrel back.
    public static void Turret(SKCanvas cv, int kind, SKColor a, SKColor glow, float aim = -8, float recoil = 0)
    {
        var p = new Pen(cv); float r = -recoil * 14; var L = new Look { Depth = 9, Rim = 5, Bounce = .35f }; var M = new Look { Depth = 8, Rim = 5, Gloss = .45f };
        // Moves the origin to the pivot, 96 above the ground, then turns it. Barrel and shell both
        // go through here, so they turn together. A negative aim lifts the barrel, as y grows
        // downward.
        void Head(Action d) { cv.Save(); cv.Translate(0, -96); cv.RotateDegrees(aim); d(); cv.Restore(); }
        p.Compose(
            () => { p.Draw(S("-78,0! -72,-22 -46,-34! 46,-34! 72,-22 78,0!"), Gun, L); p.Draw(Limb(-44, -30, -14, -72, 11, 10), Steel, Look.Small); p.Draw(Limb(44, -30, 14, -72, 11, 10), Ink.Shade(Steel, .4f), Look.Small); foreach (var x in new[] { -56f, 56f }) p.Draw(Oval(x, -12, 6, 6), Ink.C("#FFC83D"), Look.Small); },
            () => Head(() => { switch (kind) {
                case 0: p.Draw(Box(20 + r, -20, 92, 38, 9), Gun, M); p.Draw(Box(96 + r, -26, 26, 50, 8), a, M); break;
                case 1: foreach (var y in new[] { -26f, 4f }) { p.Draw(Box(20 + (y < 0 ? r : 0), y, 104, 20, 7), Gun, M); p.Draw(Box(108 + (y < 0 ? r : 0), y - 3, 18, 26, 5), a, Look.Small); } break;
                case 2: p.Draw(Limb(20, -2, 100, -2, 9, 7), Gun, L); foreach (var x in new[] { 46f, 64f, 82f }) p.Draw(Oval(x + r * .5f, -2, 7, 25), Ink.C("#FFB92E"), M); p.Draw(Oval(112, -2, 17, 17), glow, new Look { Depth = 5, Rim = 4, Gloss = .8f }); p.Glow(112, -2, 52, glow, .7f); break;
                // Also takes any kind outside 0 to 2. The tube tilts 34 degrees on top of aim, so
                // the default -8 gives -42.
                default: cv.RotateDegrees(-34); p.Draw(S($"{14 + r},-34! {92 + r},-42! {92 + r},40! {14 + r},32!"), Gun, M); p.Draw(Box(82 + r, -48, 24, 94, 9), a, M); cv.RotateDegrees(34); break; } }),
            () => Head(() => { p.Draw(S("-62,-14 -54,-44 -20,-56 26,-50 50,-26 50,14 30,38 -24,42 -56,24"), a, M); p.Draw(Oval(2, -6, 24, 24), Gun, Look.Small); p.Draw(Oval(2, -6, 15, 15), glow, new Look { Depth = 4, Rim = 3, Gloss = .8f }); p.Glow(2, -6, 44, glow, .5f); p.Draw(Box(-44, -34, 18, 8, 4), White, Look.Small); }));
    }
    public static void Drone(SKCanvas cv, SKColor a, SKColor eye, float spin = 0)
    {
        var p = new Pen(cv); var M = new Look { Depth = 10, Rim = 6, Gloss = .55f, Bounce = .4f };
        // The rotor half-width is 44 * |cos(spin + s)| + 8, so it swings between 8 and 52 and
        // repeats whenever spin grows by pi.
        p.Compose(
            () => { foreach (var s in new[] { -1, 1 }) { p.Draw(Limb(s * 36, -16, s * 78, -34, 7, 6), Gun, Look.Small); p.Draw(Box(s * 78 - 9, -52, 18, 22, 6), Steel, Look.Small); p.Draw(Oval(s * 78, -56, 44 * MathF.Abs(MathF.Cos(spin + s)) + 8, 6), Ink.C("#CFE3FF"), Look.Small); } },
            () => { p.Draw(Limb(-12, 36, -16, 58, 5, 4), Gun, Look.Small); p.Draw(Limb(14, 36, 18, 58, 5, 4), Gun, Look.Small); p.Draw(Box(-2, 30, 58, 14, 6), Gun, Look.Small); p.Draw(Box(48, 27, 14, 20, 5), a, Look.Small); },
            () => { p.Draw(S("-54,-4 -44,-36 0,-50 44,-38 56,-4 42,30 0,42 -42,30"), a, M); p.Draw(S("-8,-26 20,-32 46,-22 50,0 34,18 6,18 -10,2"), Ink.C("#231B4A"), new Look { Depth = 4, Rim = 3 }); p.Dot(Oval(20, -6, 14, 14), eye); p.Dot(Oval(16, -11, 4.5f, 4.5f), SKColors.White); p.Glow(20, -6, 42, eye, .55f); p.Draw(S("-44,-28! -58,-58! -24,-44!"), White, Look.Small); });
    }
    /// Explosion, t = 0..1: white star flash, then puffs that fly out, cool from yellow to smoke and shrink away.
    public static void Burst(SKCanvas cv, float t)
    {
        // o eases out: at t = .5 it is already 1 - .125 = .875, so puffs shoot off fast and then
        // slow.
        var p = new Pen(cv) { OuterW = 6, InnerW = 0.01f }; float o = 1 - MathF.Pow(1 - t, 3);
        p.Glow(0, 0, 60 + 90 * o, Ink.C("#FFB02E"), .85f * (1 - t));
        // Four bands of .25, each rescaled to a 0..1 mix: h = .6 gives .6 * 4 - 2 = .4 of the
        // third band.
        SKColor Heat(float h) => h < .25f ? Ink.Mix(Ink.C("#FFF3B8"), Ink.C("#FFC23A"), h * 4) : h < .5f ? Ink.Mix(Ink.C("#FFC23A"), Ink.C("#FF6B2E"), h * 4 - 1) : h < .75f ? Ink.Mix(Ink.C("#FF6B2E"), Ink.C("#8A5A8E"), h * 4 - 2) : Ink.Mix(Ink.C("#8A5A8E"), Ink.C("#C9C3DA"), h * 4 - 3);
        var rnd = new Random(4); var puffs = new List<(float X, float Y, float R, float H)>();
        // Puffs 0 to 7 spread roughly 45 degrees apart; 8 to 10 form the core. The fixed seed, and
        // a number of random draws that depends only on i, keep a puff's angle the same from frame
        // to frame. The radius is full from t = .1 and shrinks after .25; at 2 or less the puff is
        // skipped.
        for (int i = 0; i < 11; i++) { bool core = i > 7; float a = i * .785f + (float)rnd.NextDouble() * .5f, sp = core ? .25f : .8f + .4f * (float)rnd.NextDouble(), r = (core ? 44 : 26 + 12 * (float)rnd.NextDouble()) * MathF.Min(1, t * 7 + .3f) * (1 - MathF.Pow(MathF.Max(0, t - .25f) / .75f, 1.6f)); if (r > 2) puffs.Add((MathF.Cos(a) * 74 * o * sp, MathF.Sin(a) * 62 * o * sp - 26 * t * t, r, MathF.Min(1, t * (core ? .85f : 1.15f)))); }
        p.Compose(() => { foreach (var q in puffs) p.Draw(Oval(q.X, q.Y, q.R, q.R), Heat(q.H), new Look { Depth = q.R * .34f, Rim = q.R * .14f, Bounce = 0 }); });
        // k falls from 1 to about .34 during the flash, which covers the puffs because it follows
        // Compose.
        if (t < .22f) { float k = 1 - t * 3; p.Dot(Icons.Star(0, 0, 105 * k, 34 * k, 8), Ink.C("#FFE36A")); p.Dot(Icons.Star(0, 0, 78 * k, 26 * k, 8), SKColors.White); }
    }
    public static void Muzzle(SKCanvas cv, SKColor k) { var p = new Pen(cv); p.Glow(20, 0, 70, k, .8f); p.Dot(S("-6,-12! 20,-30! 26,-12! 74,0! 26,12! 20,30! -6,12!"), k); p.Dot(S("-6,-7! 22,-10! 52,0! 22,10! -6,7!"), SKColors.White); }
}
