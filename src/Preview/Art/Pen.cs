using System.Globalization;
using SkiaSharp;
namespace Preview;

/// Colours: every tone of a shape is derived from one base colour.
public static class Ink
{
    public static readonly SKColor Line = SKColor.Parse("#22143A");   // outline, never black
    public static readonly SKColor Warm = SKColor.Parse("#FFF1C2");   // key light
    public static readonly SKColor Cool = SKColor.Parse("#6E5BFF");   // bounce light
    public static SKColor C(string hex) => SKColor.Parse(hex);
    public static SKColor Mix(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
        (byte)(a.Blue + (b.Blue - a.Blue) * t), (byte)(a.Alpha + (b.Alpha - a.Alpha) * t));
    public static SKColor A(this SKColor c, float a) => c.WithAlpha((byte)(a * 255));
    // shadow tone: multiply by lavender, so that shadows go violet rather than grey
    public static SKColor Shade(SKColor c, float k = 1f)
    {
        var m = new SKColor((byte)(c.Red * .66f), (byte)(c.Green * .54f), (byte)(c.Blue * .78f), c.Alpha);
        return k <= 1 ? Mix(c, m, k) : Mix(m, Line, k - 1);
    }
    public static SKColor Lit(SKColor c, float k = 1f) => Mix(c, Warm, .42f * k);
}

public enum Pass { Outer, Inner, Fill }

public sealed class Look
{
    public float Depth = 9;        // width of the shadow crescent
    public float Rim = 5;          // width of the lit crescent
    public float Bounce = 0.35f;   // strength of the cool back light
    public float Gloss = 0;        // strength of a glossy upper streak
    public bool Flat = false;      // only the base fill
    public bool NoInk = false;
    public float Soft = 0;         // blur of the shadow edge
    public static readonly Look Std = new();
    public static readonly Look Small = new() { Depth = 5, Rim = 3 };
    public static readonly Look Metal = new() { Depth = 7, Rim = 4, Gloss = .55f };
    public static readonly Look FlatNoInk = new() { Flat = true, NoInk = true };
    public static readonly Look FlatInk = new() { Flat = true };
}

/// Draws the same drawing code in three passes: thick outer ink, thin inner ink, fills.
public sealed class Pen(SKCanvas canvas)
{
    public SKCanvas Cv = canvas;
    public Pass Pass = Pass.Fill;
    public float OuterW = 9, InnerW = 4.5f;      // ink widths outside the shape edge
    public SKColor InkColor = Ink.Line;
    public float LightX = -1, LightY = -1;        // towards the light (flips with Mirror)

    // --- shapes -------------------------------------------------------------
    public static SKPath P(string svg) => SKPath.ParseSvgPathData(svg);

    /// Closed smooth curve through the points; "x,y!" is a sharp corner.
    public static SKPath S(string pts, bool closed = true, float k = .36f)
    {
        var t = pts.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        int n = t.Length; var p = new SKPoint[n]; var sharp = new bool[n];
        for (int i = 0; i < n; i++)
        {
            sharp[i] = t[i].EndsWith('!'); var q = t[i].TrimEnd('!').Split(',');
            p[i] = new(float.Parse(q[0], CultureInfo.InvariantCulture), float.Parse(q[1], CultureInfo.InvariantCulture));
        }
        return S(p, sharp, closed, k);
    }
    public static SKPath S(SKPoint[] p, bool[]? sharp = null, bool closed = true, float k = .36f)
    {
        int n = p.Length; var path = new SKPath(); path.MoveTo(p[0]);
        SKPoint At(int i) => closed ? p[(i + n) % n] : p[Math.Clamp(i, 0, n - 1)];
        SKPoint Tan(int i) { var d = At(i + 1) - At(i - 1); float l = MathF.Max(.001f, d.Length); return new(d.X / l, d.Y / l); }
        for (int i = 0; i < (closed ? n : n - 1); i++)
        {
            var a = At(i); var b = At(i + 1); var d = b - a; float len = d.Length * k;
            bool sa = sharp?[i % n] ?? false, sb = sharp?[(i + 1) % n] ?? false;
            var ta = sa ? new SKPoint(d.X / (d.Length + .001f), d.Y / (d.Length + .001f)) : Tan(i);
            var tb = sb ? new SKPoint(d.X / (d.Length + .001f), d.Y / (d.Length + .001f)) : Tan(i + 1);
            path.CubicTo(a.X + ta.X * len, a.Y + ta.Y * len, b.X - tb.X * len, b.Y - tb.Y * len, b.X, b.Y);
        }
        if (closed) path.Close();
        return path;
    }
    public static SKPath Oval(float x, float y, float rx, float ry) { var p = new SKPath(); p.AddOval(new(x - rx, y - ry, x + rx, y + ry)); return p; }
    public static SKPath Box(float x, float y, float w, float h, float r) { var p = new SKPath(); p.AddRoundRect(new(x, y, x + w, y + h), r, r); return p; }
    /// Tapered limb from a to b with end radii ra, rb.
    public static SKPath Limb(float ax, float ay, float bx, float by, float ra, float rb)
    {
        float dx = bx - ax, dy = by - ay, l = MathF.Sqrt(dx * dx + dy * dy); dx /= l; dy /= l; float nx = -dy, ny = dx;
        var p = new SKPath(); p.MoveTo(ax + nx * ra, ay + ny * ra); p.LineTo(bx + nx * rb, by + ny * rb);
        p.LineTo(bx - nx * rb, by - ny * rb); p.LineTo(ax - nx * ra, ay - ny * ra); p.Close();
        return p.Op(Oval(ax, ay, ra, ra), SKPathOp.Union).Op(Oval(bx, by, rb, rb), SKPathOp.Union);
    }
    public static SKPath Tr(SKPath p, float dx, float dy) { var q = new SKPath(p); q.Transform(SKMatrix.CreateTranslation(dx, dy)); return q; }
    public static SKPath Tf(SKPath p, float sx, float sy, float deg = 0, float dx = 0, float dy = 0)
    { var q = new SKPath(p); q.Transform(SKMatrix.CreateScale(sx, sy).PostConcat(SKMatrix.CreateRotationDegrees(deg)).PostConcat(SKMatrix.CreateTranslation(dx, dy))); return q; }

    // --- the one shading function ------------------------------------------------
    public void Draw(SKPath p, SKColor c, Look? look = null)
    {
        look ??= Look.Std;
        if (Pass != Pass.Fill)
        {
            if (look.NoInk) return;
            using var s = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, Color = InkColor, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round, StrokeWidth = 2 * (Pass == Pass.Outer ? OuterW : InnerW) };
            Cv.DrawPath(p, s); s.Style = SKPaintStyle.Fill; Cv.DrawPath(p, s); return;   // two calls: StrokeAndFill can hollow out a shape
        }
        var b = p.Bounds;
        using var f = new SKPaint { IsAntialias = true };
        if (look.Flat) { f.Color = c; Cv.DrawPath(p, f); return; }
        // 1. soft gradient from light corner to far corner
        var lit = Ink.Lit(c, .55f); var dark = Ink.Shade(c, .35f);
        float x0 = LightX < 0 ? b.Left : b.Right, x1 = LightX < 0 ? b.Right : b.Left;
        f.Shader = SKShader.CreateLinearGradient(new(x0, b.Top), new(x0 + (x1 - x0) * .6f, b.Bottom), [lit, c, dark], [0, .45f, 1], SKShaderTileMode.Clamp);
        Cv.DrawPath(p, f); f.Shader = null;
        Cv.Save(); Cv.ClipPath(p, SKClipOperation.Intersect, true);
        // 2. hard-edged shadow crescent on the side away from the light
        using (var away = p.Op(Tr(p, LightX * look.Depth, LightY * look.Depth * 1.1f), SKPathOp.Difference))
        {
            f.Color = Ink.Shade(c, 1f).A(.85f);
            if (look.Soft > 0) f.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, look.Soft);
            Cv.DrawPath(away, f); f.MaskFilter = null;
        }
        // 3. cool bounce light, a thin line inside the shadow
        if (look.Bounce > 0)
            using (var bo = p.Op(Tr(p, LightX * look.Depth * .36f, LightY * look.Depth * .36f), SKPathOp.Difference))
            { f.Color = Ink.Mix(c, Ink.C("#9C8BFF"), .55f).A(look.Bounce); Cv.DrawPath(bo, f); }
        // 4. warm rim on the lit side
        if (look.Rim > 0)
            using (var rim = p.Op(Tr(p, -LightX * look.Rim, -LightY * look.Rim), SKPathOp.Difference))
            { f.Color = Ink.Mix(c, SKColors.White, .62f).A(.8f); Cv.DrawPath(rim, f); }
        // 5. gloss streak
        if (look.Gloss > 0)
        {
            f.Color = SKColors.White.A(look.Gloss);
            Cv.DrawOval(b.Left + b.Width * (LightX < 0 ? .36f : .64f), b.Top + b.Height * .2f, b.Width * .2f, MathF.Max(2, b.Height * .07f), f);
        }
        Cv.Restore();
    }
    /// Flat detail inside a shape (no ink): pupils, stripes, seams.
    public void Dot(SKPath p, SKColor c) { if (Pass != Pass.Fill) return; using var f = new SKPaint { IsAntialias = true, Color = c }; Cv.DrawPath(p, f); }
    /// A drawn line inside a shape (mouth, seam).
    public void Stroke(SKPath p, float w, SKColor c) { if (Pass != Pass.Fill) return; using var f = new SKPaint { IsAntialias = true, Color = c, Style = SKPaintStyle.Stroke, StrokeWidth = w, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round }; Cv.DrawPath(p, f); }
    public void Glow(float x, float y, float r, SKColor c, float a = .8f)
    {
        if (Pass != Pass.Fill) return;
        using var f = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus, Shader = SKShader.CreateRadialGradient(new(x, y), r, [c.A(a), c.A(a * .35f), c.A(0)], [0, .45f, 1], SKShaderTileMode.Clamp) };
        Cv.DrawCircle(x, y, r, f);
    }
    public void Clip(SKPath p, Action a) { if (Pass != Pass.Fill) return; Cv.Save(); Cv.ClipPath(p, SKClipOperation.Intersect, true); a(); Cv.Restore(); }

    public void Compose(Action<Pen> one) => Compose(() => one(this));
    /// Runs a drawing: thick ink of everything first, then thin ink + fill group by group.
    public void Compose(params Action[] groups)
    {
        Pass = Pass.Outer; foreach (var g in groups) g();
        foreach (var g in groups) { Pass = Pass.Inner; g(); Pass = Pass.Fill; g(); }
    }
}
