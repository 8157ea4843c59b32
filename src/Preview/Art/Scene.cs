/*
 * Paints a side-view landscape as seven layers, from the sky to blurred leaves in front, each a
 * tile that joins up with itself at W. Draw paints them in order, and Layer paints a single one,
 * for callers that move each at its own speed. Outlines come from Wave and Ridge, which repeat at
 * the tile's width, and loose items go through Wrap, which paints a second copy when one crosses
 * the edge. Everything scattered comes from a generator seeded by biome and layer, so a layer
 * looks the same each time it is painted.
 */
using SkiaSharp;
namespace Preview;
using static Pen;
public enum Skyline { Hills, Peaks, Mesas, City }
/// <summary>
/// The order matters: Prop casts this to int and picks its case by number, Trees = 0 to Lamps = 3.
/// </summary>
public enum Props { Trees, Cacti, Pines, Lamps, Mushrooms }
/// <summary>
/// Seed feeds both the scatter of each layer and the phase of its waves, so changing it gives
/// another landscape in the same colours.
/// </summary>
public record Biome(string Name, SKColor SkyTop, SKColor Mid, SKColor Horizon, SKColor Far, SKColor Near, SKColor Ground, SKColor Path, SKColor Leaf, Skyline Line, Props Props, bool Night = false, int Seed = 1);

/// Each layer is W wide and wraps, so that it can scroll for ever; speeds 0, .1, .2, .4, .7, 1, 1.4 of the ground.
public static class Scene
{
    /// <summary>
    /// W is tied to other numbers: the city has 24 blocks of 64 and its windows 96 columns of 16,
    /// both exactly 1536. Another width needs those changed too, or the seam shows.
    /// </summary>
    public const int W = 1536, H = 1040, Floor = 800;  // units stand between Floor and Floor + 130
    public static readonly Biome[] All =
    [
        new("Meadow", Ink.C("#3E9DF5"), Ink.C("#A6E3FF"), Ink.C("#FFE9B8"), Ink.C("#8FB6E8"), Ink.C("#4E9C8A"), Ink.C("#8ED15A"), Ink.C("#F2D08A"), Ink.C("#49B058"), Skyline.Hills, Props.Trees, false, 3),
        new("Canyon", Ink.C("#6A5AC8"), Ink.C("#F07FA8"), Ink.C("#FFB27A"), Ink.C("#C983B8"), Ink.C("#B05A6E"), Ink.C("#E8995A"), Ink.C("#FFD9A0"), Ink.C("#4FA078"), Skyline.Mesas, Props.Cacti, false, 5),
        new("Frost Night", Ink.C("#1E2468"), Ink.C("#3F6FD0"), Ink.C("#7FD0F0"), Ink.C("#4A62B8"), Ink.C("#38508F"), Ink.C("#B8DCF5"), Ink.C("#E9F6FF"), Ink.C("#3F8FA8"), Skyline.Peaks, Props.Pines, true, 7),
        new("Neon Yard", Ink.C("#241650"), Ink.C("#8A2F8E"), Ink.C("#E05A9E"), Ink.C("#6A3F9E"), Ink.C("#47307E"), Ink.C("#6F5BA8"), Ink.C("#9C86CF"), Ink.C("#3FC6B8"), Skyline.City, Props.Lamps, true, 9),
    ];
    /// <summary>
    /// The three waves make 1, 3 and 7 full turns across W, whole numbers, so the height at x and x
    /// + W is the same. The result never exceeds a1 + a2 + a3 either way, which the road below
    /// relies on.
    /// </summary>
    static float Wave(float x, int seed, float a1, float a2, float a3) { float t = x / W * MathF.PI * 2; return a1 * MathF.Sin(t + seed) + a2 * MathF.Sin(t * 3 + seed * 2.1f) + a3 * MathF.Sin(t * 7 + seed * .7f); }
    /// <summary>
    /// Closes the area under a height line, down to H. The 20 units on either side keep the
    /// vertical ends, and any edge effect drawn along them, out of the visible tile.
    /// </summary>
    static SKPath Ridge(Func<float, float> y) { var p = new SKPath(); p.MoveTo(-20, H); for (float x = -20; x <= W + 20; x += 4) p.LineTo(x, y(x)); p.LineTo(W + 20, H); p.Close(); return p; }
    /// <summary>
    /// An item nearer than half to an edge is painted again one tile away, so the cut-off piece
    /// shows up on the other side. With half = 200, x = 150 is repeated at 1686. The callback can
    /// run twice, so random values must be picked before it, or the two pieces won't match.
    /// </summary>
    static void Wrap(SKCanvas c, float x, float half, Action<float> d) { d(x); if (x < half) d(x + W); if (x > W - half) d(x - W); }
    static SKPaint G(float y0, float y1, params SKColor[] k) => new() { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, y0), new(0, y1), k, null, SKShaderTileMode.Clamp) };

    public static void Draw(SKCanvas c, Biome b, float scroll = 0, bool front = true)
    {
        for (int i = 0; i < 6; i++) Layer(c, b, i); if (front) Layer(c, b, 6);
    }
    /// <summary>
    /// Any number outside 0 to 5 paints the leaves.
    /// </summary>
    public static void Layer(SKCanvas c, Biome b, int layer)
    {
        // A seed per layer keeps layers independent of each other and of the order they are
        // painted in. Within a layer the picks form one sequence: an extra call to R moves
        // everything scattered after it.
        var rnd = new Random(b.Seed * 31 + layer); float R(float a, float z) => a + (float)rnd.NextDouble() * (z - a);
        switch (layer)
        {
            case 0:
                // a clear, light stop between the two ends: blending blue straight into yellow gives grey
                using (var f = G(0, Floor - 120, b.SkyTop, Ink.Mix(b.SkyTop, b.Mid, .6f), b.Mid, b.Horizon)) c.DrawRect(0, 0, W, H, f);
                using (var f = new SKPaint { IsAntialias = true })
                {
                    // Stars, sun and moon skip Wrap, as the sky has speed 0 and its seam never
                    // comes into view.
                    if (b.Night) for (int i = 0; i < 90; i++) { f.Color = SKColors.White.A(R(.25f, .9f)); c.DrawCircle(R(0, W), R(0, 430), R(1, 2.8f), f); }
                    float sx = W * .7f, sy = b.Night ? 210 : 330; var sc = b.Night ? Ink.C("#F4F1FF") : Ink.C("#FFF6CF");
                    // The shader has to be cleared before the disc, since it would override the
                    // plain colour.
                    f.Shader = SKShader.CreateRadialGradient(new(sx, sy), 330, [sc.A(.75f), sc.A(.25f), sc.A(0)], [0, .35f, 1], SKShaderTileMode.Clamp); c.DrawCircle(sx, sy, 330, f); f.Shader = null; f.Color = sc; c.DrawCircle(sx, sy, b.Night ? 56 : 70, f);
                    if (b.Night) { f.Color = Ink.C("#CFCBEE"); c.DrawCircle(sx - 18, sy - 10, 12, f); c.DrawCircle(sx + 16, sy + 18, 16, f); }
                }
                break;
            case 1: // clouds: three lobes on a flat base, lit from the left
                for (int i = 0; i < 7; i++) { float x = R(0, W), y = R(110, 420), s = R(.6f, 1.5f); var col = Ink.Mix(b.Horizon, SKColors.White, b.Night ? .15f : .75f);
                    // The rectangle cuts all three lobes at y + 26 * s, above their lowest points,
                    // which makes the flat base. The widest cloud reaches (62 + 50) * 1.5 = 168
                    // from its centre, inside the 200 given to Wrap.
                    Wrap(c, x, 200, X => { using var f = new SKPaint { IsAntialias = true }; var cl = Oval(X, y, 62 * s, 40 * s).Op(Oval(X - 62 * s, y + 16 * s, 44 * s, 26 * s), SKPathOp.Union).Op(Oval(X + 62 * s, y + 14 * s, 50 * s, 28 * s), SKPathOp.Union).Op(P($"M{X - 200 * s} {y - 90 * s}H{X + 200 * s}V{y + 26 * s}H{X - 200 * s}Z"), SKPathOp.Intersect);
                        f.Shader = SKShader.CreateLinearGradient(new(0, y - 40 * s), new(0, y + 30 * s), [Ink.Mix(col, SKColors.White, b.Night ? 0 : .7f).A(b.Night ? .35f : 1), Ink.Mix(col, b.Mid, .45f).A(b.Night ? .2f : .95f)], null, SKShaderTileMode.Clamp); c.DrawPath(cl, f); }); }
                break;
            case 2: case 3:
            {
                // Layers 2 and 3 share this code and differ in base height, haze and scale. Every
                // skyline must repeat at W. Peaks fold a sawtooth with 6 or 8 whole teeth into
                // triangles: the far ones run from 370 at the tip to 580 in the valley, before the
                // wave is added. Mesas push a wave through Tanh, so it snaps to two flat levels: w
                // = 18 already gives 60 of the possible 62. City hashes the block number to a
                // height of 0 to 8 steps; adding W first keeps that number positive left of 0.
                bool far = layer == 2; float baseY = far ? 560 : 650; var col = far ? Ink.Mix(b.Far, b.Horizon, .35f) : Ink.Mix(b.Near, b.Far, .35f); var y = b.Line switch
                {
                    Skyline.Hills => (Func<float, float>)(x => baseY + Wave(x, b.Seed + layer, 40, 26, 8)),
                    Skyline.Peaks => x => { float t = x / W * (far ? 6 : 8) + layer * .3f; float u = MathF.Abs(t - MathF.Floor(t) - .5f) * 2; return baseY - (far ? 190 : 90) + u * (far ? 210 : 120) + Wave(x, b.Seed, 30, 12, 5); },
                    Skyline.Mesas => x => { float w = Wave(x, b.Seed + layer, 30, 60, 18); float q = MathF.Tanh(w / 9) * 62; return baseY - (far ? 50 : 10) + q + Wave(x, 2, 4, 4, 3); },
                    _ => x => { int i = (int)MathF.Floor((x + W) / 64f) % 24; int h = (int)((uint)((i + 3) * 2654435761u + (uint)(b.Seed * 977 + layer * 131) * 40503u) >> 13) % 9; return baseY + 20 - h * (far ? 34 : 18); },
                };
                using var r = Ridge(y); using (var f = G(baseY - 200, Floor, col, Ink.Mix(col, b.Horizon, far ? .55f : .35f))) c.DrawPath(r, f);
                // Edge, snow and windows are painted over the whole width and cut to the ridge
                // here; the turbines wait until after Restore because they stand above it.
                c.Save(); c.ClipPath(r, SKClipOperation.Intersect, true);
                using (var f = new SKPaint { IsAntialias = true, Color = Ink.Mix(col, Ink.Warm, .45f).A(.6f) }) using (var lit = r.Op(Tr(r, 9, 10), SKPathOp.Difference)) c.DrawPath(lit, f);   // sunlit edge
                // Snow is what remains of the ridge above a copy lowered by 34 plus or minus 12,
                // so the cap is 22 to 46 deep with a wavy lower edge.
                if (b.Line == Skyline.Peaks) using (var f = new SKPaint { IsAntialias = true, Color = SKColors.White.A(.7f) }) using (var sn = r.Op(Ridge(x => y(x) + 34 + 12 * MathF.Sin(x / 9)), SKPathOp.Difference)) c.DrawPath(sn, f);
                // Windows sit on a 16 by 18 grid, and one is kept only if it starts more than 12
                // below the roof at both its sides. Picks can hit the same cell twice, so 260 is
                // an upper limit.
                if (b.Line == Skyline.City) using (var f = new SKPaint { Color = Ink.C("#FFE08A").A(far ? .5f : .85f) }) for (int i = 0; i < 260; i++) { float x = MathF.Floor(R(0, 96)) * 16 + 4, yy = MathF.Floor(R(18, 46)) * 18; if (yy > y(x) + 12 && yy > y(x + 8) + 12) c.DrawRect(x, yy, 8, 10, f); }
                c.Restore();
                // x stays between 120 and 1200, so Wrap never makes a second copy here. Only that
                // allows the size to be picked inside the callback.
                if (!far && b.Line != Skyline.City) for (int i = 0; i < 3; i++) { float x = 180 + i * 480 + R(-60, 60); Wrap(c, x, 120, X => Turbine(c, X, y(x) + 20, R(.8f, 1.2f), Ink.Mix(col, b.Horizon, .5f))); }
                break;
            }
            case 4: // row of props behind the road: tinted ink, half the contrast of the units
                // Prop gets a seed instead of this generator, so both copies at the seam make the
                // same choices.
                for (int i = 0; i < 15; i++) { float x = i * W / 15f + R(-30, 30), y = R(726, 752), s = R(.75f, 1.2f); int seed = rnd.Next(); Wrap(c, x, 140, X => Prop(c, b, X, y, s, seed)); } break;
            case 5:
            {
                var gl = Ridge(x => 738 + Wave(x, b.Seed, 4, 5, 3)); using (var f = G(735, H, Ink.Mix(b.Ground, Ink.Warm, .25f), b.Ground, Ink.Shade(b.Ground, .9f))) c.DrawPath(gl, f);
                using (var f = new SKPaint { IsAntialias = true, Color = Ink.Mix(b.Ground, SKColors.White, .5f).A(.8f) }) using (var e = gl.Op(Tr(gl, 0, 7), SKPathOp.Difference)) c.DrawPath(e, f);
                // The road is the area under one line minus the area under a lower one. Its top
                // edge stays above 782 + 12 = 794 and its bottom edge below 946 - 15 = 931, so the
                // strip from 800 to 930 where units stand is always road.
                var road = Ridge(x => 782 + Wave(x, 4, 3, 5, 4)).Op(Ridge(x => 946 + Wave(x, 8, 4, 6, 5)), SKPathOp.Difference);
                using (var f = G(780, 950, b.Path, Ink.Mix(b.Path, b.Ground, .35f))) c.DrawPath(road, f);
                c.Save(); c.ClipPath(road, SKClipOperation.Intersect, true); using (var f = new SKPaint { IsAntialias = true, Color = Ink.Shade(b.Path, .6f).A(.55f) }) { using (var e = road.Op(Tr(road, 0, 9), SKPathOp.Difference)) c.DrawPath(e, f);
                    for (int i = 0; i < 46; i++) { float x = R(0, W), y = R(800, 935), w = R(8, 34); Wrap(c, x, w, X => c.DrawOval(X, y, w, w * .22f, f)); } } c.Restore();
                // Each tuft is three blades, 5 apart at the root and 9 at the tip, the middle one
                // 13 high and the outer ones 9.
                using (var f = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeWidth = 5, Style = SKPaintStyle.Stroke }) for (int i = 0; i < 70; i++) { float x = R(0, W), y = rnd.Next(2) == 0 ? R(752, 776) : R(960, 1030); f.Color = Ink.Shade(b.Ground, R(.3f, .9f)); for (int k = -1; k < 2; k++) Wrap(c, x, 20, X => c.DrawLine(X + k * 5, y, X + k * 9, y - 13 + MathF.Abs(k) * 4, f)); }
                break;
            }
            default: // out-of-focus leaves in front of everything frame the picture
                // The centres lie 14 below the picture, so only the tops of the ovals show.
                using (var f = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3.5f) }) for (int i = 0; i < 9; i++) { float x = i * W / 9f + R(-60, 60), r = R(60, 120); Wrap(c, x, 160, X => { foreach (var (dx, k, t) in new[] { (0f, 1f, 1.05f), (-.8f, .7f, 1.2f), (.75f, .62f, .9f) }) { f.Color = Ink.Shade(Ink.Mix(b.Leaf, b.Ground, .3f), t); c.DrawOval(X + dx * r, H + 14, r * k, r * k * .62f, f); } }); }
                break;
        }
    }
    static void Turbine(SKCanvas c, float x, float y, float s, SKColor k)
    {
        c.Save(); c.Translate(x, y); c.Scale(s); using var f = new SKPaint { IsAntialias = true, Color = k }; c.DrawPath(P("M-5 0L-2-120L2-120L5 0Z"), f);
        // The blades turn about the hub at -120. Adding x to the angle gives each turbine its own
        // position without another random pick.
        for (int i = 0; i < 3; i++) { c.Save(); c.Translate(0, -120); c.RotateDegrees(i * 120 + x); c.DrawPath(P("M-3 0L-8-20L0-76L4-8Z"), f); c.Restore(); } c.DrawCircle(0, -120, 6, f); c.Restore();
    }
    static void Prop(SKCanvas c, Biome b, float x, float y, float s, int seed)
    {
        // Half of the props are mirrored for variety, but never the lamps. The coin is tossed
        // before the lamp check, so the later picks don't depend on the kind of prop.
        var r = new Random(seed); c.Save(); c.Translate(x, y + 22); c.Scale(r.Next(2) == 0 && b.Props != Props.Lamps ? -s : s, s); var leaf = Ink.Mix(b.Leaf, b.Horizon, .16f); var wood = Ink.Mix(Ink.C("#9C6A4A"), b.Horizon, .2f);
        // In a mirrored canvas the light would change sides with the drawing, so LightX is flipped
        // back. It reads the matrix and must therefore come after Scale.
        var p = new Pen(c) { OuterW = 4, InnerW = 3, LightX = c.TotalMatrix.ScaleX < 0 ? 1 : -1, InkColor = Ink.Mix(Ink.Shade(leaf, 1.6f), b.Near, .35f) }; var L = new Look { Depth = 16, Rim = 7, Bounce = .2f };
        // One in four becomes 9, which has no case and falls to the low mound at the end, so that
        // it turns up in every biome.
        switch (r.Next(4) == 0 ? 9 : (int)b.Props)
        {
            case 0: p.Compose(() => p.Draw(Limb(0, 0, 0, -70, 11, 8), wood, L), () => p.Draw(Oval(0, -120, 52, 48).Op(Oval(-38, -92, 36, 32), SKPathOp.Union).Op(Oval(40, -94, 38, 34), SKPathOp.Union), leaf, L)); break;
            case 1: p.Compose(() => { p.Draw(Limb(0, 0, 0, -120, 17, 17), leaf, L); p.Draw(Limb(-12, -46, -42, -48, 9, 10), leaf, L); p.Draw(Limb(-42, -48, -42, -84, 10, 10), leaf, L); p.Draw(Limb(12, -62, 40, -64, 9, 10), leaf, L); p.Draw(Limb(40, -64, 40, -106, 10, 10), leaf, L); }); break;
            case 2: p.Compose(() => p.Draw(Limb(0, 0, 0, -40, 9, 8), wood, L), () => p.Draw(S("-56,-26! 0,-100! 56,-26! 0,-16"), leaf, L), () => p.Draw(S("-44,-70! 0,-140! 44,-70! 0,-62"), leaf, L), () => p.Draw(S("-30,-112! 0,-178! 30,-112! 0,-106"), Ink.Mix(leaf, SKColors.White, .35f), L)); break;
            // The ink is changed before Compose so that the lamp's lines use it, and the glow
            // comes last so that it lies over the finished lamp.
            case 3: var n = r.Next(2) == 0 ? Ink.C("#FF6BD6") : Ink.C("#5FE3FF"); p.InkColor = Ink.C("#2A1B52"); p.Compose(() => { p.Draw(Limb(0, 0, 0, -150, 7, 5), Ink.C("#5A4C8E"), L); p.Draw(Limb(0, -150, 34, -158, 5, 5), Ink.C("#5A4C8E"), L); p.Draw(Box(22, -160, 34, 14, 6), n, Look.Small); }); p.Glow(40, -144, 90, n, .5f); break;
            default: p.Compose(() => p.Draw(S("-52,0! -50,-26 -24,-46 4,-40 34,-50 56,-22 54,0!"), r.Next(2) == 0 ? leaf : Ink.Mix(Ink.C("#8E93B5"), b.Horizon, .25f), L)); break;
        }
        c.Restore();
    }
}
