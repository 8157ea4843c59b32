/*
 * Paints the widgets of the interface by stacking shapes from back to front: shadow, ink outline,
 * body, highlights, then text or icons. The methods share nothing but constant colours and small
 * helpers, and Sheets turns Panel, Button and Ribbon into sprites. Within a method one paint is
 * reused, so colour, shader and style carry over from step to step. A shader left in place would
 * hide the next plain colour, and a colour with low alpha would thin the next gradient, which is
 * why black is set before a shader and null after it.
 */
using SkiaSharp;
namespace Preview;
using static Pen;
public static class Ui
{
    public static readonly SKColor Blue = Ink.C("#3E8BFF"), Green = Ink.C("#4CC94A"), Orange = Ink.C("#FF9A2E"), Gray = Ink.C("#9A9DB8"), Frame = Ink.C("#5A57C8"), Cream = Ink.C("#FFF3DA"), Deep = Ink.C("#2F2B66");
    /// <summary>
    /// The caller owns the paint and has to dispose of it, hence the using at the call sites.
    /// </summary>
    static SKPaint F(SKColor c) => new() { IsAntialias = true, Color = c };
    static SKShader V(float y0, float y1, params SKColor[] c) => SKShader.CreateLinearGradient(new(0, y0), new(0, y1), c, null, SKShaderTileMode.Clamp);
    static void RR(SKCanvas c, float x, float y, float w, float h, float r, SKPaint p) => c.DrawRoundRect(new SKRect(x, y, x + w, y + h), r, r, p);

    /// <summary>
    /// The shape keeps its size and moves down by dy. The blur spreads past it on every side, so a
    /// sprite box needs spare room there.
    /// </summary>
    public static void Shadow(SKCanvas c, float x, float y, float w, float h, float r, float dy = 10, float a = .35f) { using var f = F(Ink.Line.A(a)); f.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7); RR(c, x, y + dy, w, h, r, f); }

    /// Window: ink, bevelled frame, cream field with an inner shadow on top. Corners 56 px: cut as nine-slice.
    public static void Panel(SKCanvas c, float x, float y, float w, float h, bool dark = false)
    {
        Shadow(c, x, y, w, h, 40, 14);
        using var f = F(Ink.Line); RR(c, x - 6, y - 6, w + 12, h + 14, 44, f);
        // The ink ends at h + 8, this lip at h + 3 and the face below at h - 6. Seen from below
        // that gives 5 units of ink and 9 of lip.
        f.Color = Ink.Shade(Frame, 1.1f); RR(c, x, y, w, h + 3, 38, f);                       // lower lip
        f.Color = SKColors.Black; f.Shader = V(y, y + h, Ink.Mix(Frame, SKColors.White, .32f), Frame, Ink.Shade(Frame, .35f)); RR(c, x, y, w, h - 6, 38, f); f.Shader = null;
        f.Style = SKPaintStyle.Stroke; f.StrokeWidth = 4; f.Color = SKColors.Black; f.Shader = V(y, y + h, SKColors.White.A(.75f), SKColors.White.A(.06f)); RR(c, x + 5, y + 5, w - 10, h - 16, 33, f); f.Shader = null; f.Style = SKPaintStyle.Fill;
        // The recess is 4 units larger than the field on all four sides, 19 against 23 at the left
        // and h - 25 against h - 29 at the bottom, so an even dark ring remains.
        f.Color = Ink.Line.A(.75f); RR(c, x + 19, y + 19, w - 38, h - 44, 24, f);
        var a = dark ? Ink.C("#3A3680") : Cream; f.Color = SKColors.Black; f.Shader = V(y, y + h, Ink.Shade(a, dark ? .5f : .12f), a, Ink.Mix(a, SKColors.White, dark ? .08f : .5f)); RR(c, x + 23, y + 23, w - 46, h - 52, 20, f);
    }
    public static void Button(SKCanvas c, float x, float y, float w, float h, SKColor k, string text, float size = 0, bool down = false)
    {
        // Pressed, the button moves down and its lip shrinks to 3. For h = 96 the lip goes from
        // 9.6 to 3 and the top moves by 6.72. As y itself changes, the shadow, outline and text
        // follow.
        float r = h * .32f, lip = down ? 3 : h * .1f; if (down) y += h * .07f;
        Shadow(c, x, y, w, h, r, 8, .3f);
        using var f = F(Ink.Line); RR(c, x - 5, y - 5, w + 10, h + 11, r + 5, f);
        f.Color = Ink.Mix(Ink.Shade(k, 1.2f), Ink.Line, .15f); RR(c, x, y, w, h, r, f);       // lip
        f.Color = SKColors.Black; f.Shader = V(y, y + h - lip, Ink.Mix(k, Ink.Warm, .45f), k, Ink.Shade(k, .22f)); RR(c, x, y, w, h - lip, r, f); f.Shader = null;
        // The gloss is drawn 4 units past the face at the top and sides, and the clip trims it to
        // the rounded corners. Restore must come before the rim, which needs no clip.
        c.Save(); using (var cl = Box(x, y, w, h - lip, r)) c.ClipPath(cl, SKClipOperation.Intersect, true);
        f.Color = SKColors.White.A(.22f); c.DrawPath(S($"{x - 4},{y - 4}! {x + w + 4},{y - 4}! {x + w + 4},{y + h * .36f}! {x + w / 2},{y + h * .44f} {x - 4},{y + h * .36f}!"), f); c.Restore();
        // The rim is h * .035 wide but at least 3, which takes hold below a height of about 86.
        // The paint keeps its stroke style and shader after this, so a fill added further down
        // must reset both.
        f.Style = SKPaintStyle.Stroke; f.StrokeWidth = MathF.Max(3, h * .035f); f.Color = SKColors.Black; f.Shader = V(y, y + h * .7f, SKColors.White.A(.9f), SKColors.White.A(0)); RR(c, x + 4, y + 4, w - 8, h - lip - 8, r - 4, f);
        // Size 0 means 30 percent of the height. For h = 96 that is 28.8, and the text is placed
        // at y + 43.2 + 14.4, centred on the face and not on the lip.
        if (size == 0) size = h * .3f; Glyphs.Draw(c, text, x + w / 2, y + (h - lip) / 2 + size / 2, size, SKColors.White, 1, .15f, Ink.Mix(Ink.Shade(k, 1.6f), Ink.Line, .45f));
    }
    /// <summary>
    /// Card indexes this with q unchecked, so q must be 0 to 5; another value throws.
    /// </summary>
    public static readonly SKColor[] Quality = [Ink.C("#8FA3C8"), Ink.C("#47C26B"), Ink.C("#3E9BFF"), Ink.C("#A65BFF"), Ink.C("#FF9A2E"), Ink.C("#FF4460")];
    /// Card 220 x 290: frame in the quality colour, burst behind the hero, level, class badge, stars.
    public static void Card(SKCanvas c, float x, float y, int q, int stars, int level, SKColor badge, Action<SKCanvas> hero)
    {
        const float w = 220, h = 290; var k = Quality[q]; Shadow(c, x, y, w, h, 28, 10);
        using var f = F(Ink.Line); RR(c, x - 6, y - 6, w + 12, h + 13, 32, f); f.Color = Ink.Shade(k, 1.2f); RR(c, x, y, w, h, 26, f);
        f.Color = SKColors.Black; f.Shader = V(y, y + h, Ink.Mix(k, Ink.Warm, .6f), k, Ink.Shade(k, .5f)); RR(c, x, y, w, h - 6, 26, f); f.Shader = null;
        f.Color = Ink.Line.A(.8f); RR(c, x + 11, y + 11, w - 22, h - 62, 18, f);
        // From here to the Restore after the lower shade everything is cut to this window, which
        // ends at y + 236.
        var inner = Box(x + 14, y + 14, w - 28, h - 68, 15); c.Save(); c.ClipPath(inner, SKClipOperation.Intersect, true);
        f.Color = SKColors.Black; f.Shader = SKShader.CreateRadialGradient(new(x + w / 2, y + 110), 150, [Ink.Mix(k, SKColors.White, .55f), Ink.Mix(k, Deep, .35f), Ink.Mix(k, Deep, .75f)], [0, .6f, 1], SKShaderTileMode.Clamp); c.DrawRect(x, y, w, h, f); f.Shader = null;
        // Twelve rays stand 30 degrees apart and are .2 radians, about 11.5 degrees, wide. Their
        // length of 220 passes the farthest corner, some 158 units away, so the clip hides their
        // ends.
        f.Color = SKColors.White.A(.16f); for (int i = 0; i < 12; i++) { float a = i * MathF.PI / 6 + .1f; using var ray = new SKPath(); ray.MoveTo(x + w / 2, y + 110); ray.LineTo(x + w / 2 + MathF.Cos(a) * 220, y + 110 + MathF.Sin(a) * 220); ray.LineTo(x + w / 2 + MathF.Cos(a + .2f) * 220, y + 110 + MathF.Sin(a + .2f) * 220); ray.Close(); c.DrawPath(ray, f); }
        // The hero's origin lies 26 units below the window's edge, so what is drawn close to it is
        // cut off. Save and Restore undo the shift and scale for the steps that follow.
        c.Save(); c.Translate(x + w / 2 - 6, y + 262); c.Scale(.98f); hero(c); c.Restore();
        // The shade is laid over the hero, behind the level text that comes later at y + 222.
        f.Color = SKColors.Black; f.Shader = V(y + 150, y + 236, Ink.Line.A(0), Ink.Line.A(.55f)); c.DrawRect(x, y + 150, w, 90, f); f.Shader = null; c.Restore();
        // Gems mark the corners from quality 3 up.
        if (q >= 3) foreach (var (cx, cy) in new[] { (x + 12, y + 12), (x + w - 12, y + 12), (x + 12, y + h - 52), (x + w - 12, y + h - 52) }) { c.Save(); c.Translate(cx, cy); c.Scale(.17f); Icons.Gem(c, Ink.Mix(k, SKColors.White, .3f)); c.Restore(); }
        // Five stars are drawn whatever the count, at -68 to 68 from the middle, and the first
        // ones up to stars are gold. A count above 5 looks like 5.
        var p = new Pen(c) { OuterW = 4, InnerW = 3 }; for (int i = 0; i < 5; i++) { float sx = x + w / 2 + (i - 2) * 34; var st = Icons.Star(sx, y + h - 30, 15, 7.4f); p.Compose(() => p.Draw(st, i < stars ? Ink.C("#FFD23A") : Ink.C("#4B4780"), new Look { Depth = 4, Rim = 3, Bounce = 0 })); }
        Glyphs.Draw(c, "Lv." + level, x + w - 22, y + 222, 19, SKColors.White, 2, .2f);
        p.Compose(() => p.Draw(Oval(x + 24, y + 26, 24, 24), badge, new Look { Depth = 5, Rim = 4 }));
        // The colour of the badge also chooses its sign: Orange a toothed wheel, Blue a filled
        // shape, another colour a ring with four marks. Eight turns of 45 degrees bring the canvas
        // back to where it began.
        var ic = Ink.C("#FFF8EA"); c.Save(); c.Translate(x + 24, y + 26); if (badge == Orange) for (int i = 0; i < 8; i++) { c.RotateDegrees(45); p.Dot(P("M-4-8L4-8L1-16L-4-14Z"), ic); } if (badge == Orange) { p.Dot(Oval(0, 0, 10, 10), ic); p.Dot(Oval(0, 0, 4, 4), badge); } else if (badge == Blue) p.Dot(P("M-12-8L13-8L13 0L2 0L-1 10L-9 10L-7 0L-12 0Z"), ic); else { p.Stroke(Oval(0, 0, 10, 10), 3.4f, ic); p.Stroke(P("M0-15L0-5M0 5L0 15M-15 0L-5 0M5 0L15 0"), 3.4f, ic); } c.Restore();
    }
    public static void Bar(SKCanvas c, float x, float y, float w, float h, float v, SKColor k, string? t = null)
    {
        using var f = F(Ink.Line); RR(c, x - 4, y - 4, w + 8, h + 8, h / 2 + 4, f); f.Color = Ink.C("#4A4688"); RR(c, x, y, w, h, h / 2, f);
        // The filling starts h too far left and the clip hides that part, so its right end is
        // round and lies at x + w * v. At v = 0 it ends at x and nothing shows. v is expected from
        // 0 to 1.
        c.Save(); using (var cl = Box(x, y, w, h, h / 2)) c.ClipPath(cl, SKClipOperation.Intersect, true); f.Color = SKColors.Black; f.Shader = V(y, y + h, Ink.Mix(k, SKColors.White, .35f), k, Ink.Shade(k, .5f)); RR(c, x - h, y, w * v + h, h, h / 2, f); f.Shader = null; f.Color = SKColors.White.A(.45f); RR(c, x + h * .3f, y + h * .16f, w * v - h * .6f, h * .2f, h * .1f, f); c.Restore();
        if (t != null) Glyphs.Draw(c, t, x + w / 2, y + h * .78f, h * .55f, SKColors.White, 1, .2f);
    }
    public static void Pill(SKCanvas c, float x, float y, float w, string text, Action<SKCanvas> icon)
    {
        using var f = F(Ink.Line); RR(c, x - 4, y - 4, w + 8, 58, 28, f); f.Color = SKColors.Black; f.Shader = V(y, y + 50, Ink.C("#2A2760"), Ink.C("#4B47A0")); RR(c, x, y, w, 50, 25, f);
        // The text is centred 22 units right of the middle to leave room for the icon. At scale
        // .38 an icon reaching 100 units to the left sticks out 24 units past the pill.
        Glyphs.Draw(c, text, x + w / 2 + 22, y + 38, 25, SKColors.White, 1, .16f); c.Save(); c.Translate(x + 14, y + 24); c.Scale(.38f); icon(c); c.Restore();
    }
    public static void Ribbon(SKCanvas c, float cx, float y, float w, string t, SKColor k)
    {
        var p = new Pen(c) { OuterW = 6, InnerW = 4 }; float l = cx - w / 2, r = cx + w / 2;
        // The tails come first so that the band covers their inner 30 units. With cx = 120 and w =
        // 240 they reach from -46 to 286, which the box in Sheets must hold.
        p.Compose(() => { p.Draw(P($"M{l + 30} {y + 24}L{l - 46} {y + 24}L{l - 20} {y + 58}L{l - 46} {y + 92}L{l + 30} {y + 92}Z"), Ink.Shade(k, .8f)); p.Draw(P($"M{r - 30} {y + 24}L{r + 46} {y + 24}L{r + 20} {y + 58}L{r + 46} {y + 92}L{r - 30} {y + 92}Z"), Ink.Shade(k, .8f)); }, () => p.Draw(Box(l, y, w, 80, 16), k, new Look { Depth = 8, Rim = 5 }));
        Glyphs.Draw(c, t, cx, y + 58, 38, SKColors.White);
    }
}
