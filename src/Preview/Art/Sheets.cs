/*
 * Draws the game's pictures with SkiaSharp and registers them under names by which sprites are
 * later looked up. Interface makes the widget sheet together with the two alphabets, Scenery makes
 * the layers for one biome, and Effects adds the battle pictures to a sheet it is handed and
 * returns the same one. A picture is registered as a box plus a drawing callback, some with a
 * border and a body. Interface must run before Title or Plain is read, as it fills them. Cabinet
 * paints one large still picture that Interface registers like the others.
 */
using Host;
using SkiaSharp;
namespace Preview;
using static Pen;

/// The pictures that code draws, as sheets of sprites. Names are paths: "button/green", "icon/coin".
public static class Sheets
{
    /// Changes whenever this assembly does: the key of the art cache.
    public static readonly string Version = typeof(Sheets).Module.ModuleVersionId.ToString("N");

    /// <summary>
    /// No positions are given, so the colours spread evenly from y0 to y1 and the end colours hold
    /// beyond. With three colours over 0 to 34 the middle one sits at 17.
    /// </summary>
    static SKShader Down(float y0, float y1, params SKColor[] c) => SKShader.CreateLinearGradient(new(0, y0), new(0, y1), c, null, SKShaderTileMode.Clamp);
    /// <summary>
    /// With a shader k is ignored and opaque black is set, because the alpha of the paint scales
    /// what the shader gives. Callers can therefore pass default, a fully transparent colour,
    /// together with a gradient.
    /// </summary>
    static void Round(SKCanvas c, float x, float y, float w, float h, float r, SKColor k, SKShader? s = null) { using var f = new SKPaint { IsAntialias = true, Color = s == null ? k : SKColors.Black, Shader = s }; c.DrawRoundRect(new SKRect(x, y, x + w, y + h), r, r, f); }

    /// A letter is drawn white and tinted when shown, its outline apart so that it lies under all letters.
    static Alphabet Letters(Sheet sheet, string name, float size, float weight, bool ink)
    {
        // For size 40 the box runs from -12 to 68 across and from -60 to 28 down, which leaves
        // room around the letter for the thick outline and its drop.
        var face = new Alphabet(size, size * .48f); var box = new SKRect(-size * .3f, -size * 1.5f, size * 1.7f, size * .7f);
        foreach (var c in Glyphs.Letters)
        {
            // The foreach variable c is new in each turn, so a callback keeps its own letter no
            // matter when it runs.
            var fill = sheet.Add($"{name}/{c}", box, cv =>
            {
                using var p = Glyphs.Line(c.ToString(), size, weight);
                // The first two colours are equal, so the upper half stays white and the shading
                // starts at -size / 2, which is -20 for size 40. Without ink the three are white
                // and a tint comes out flat.
                using var f = new SKPaint { IsAntialias = true, Shader = Down(-size, 0, SKColors.White, SKColors.White, ink ? Ink.C("#C9B8E0") : SKColors.White) }; cv.DrawPath(p, f);
            });
            // Null without ink: such a letter has a fill and nothing beneath it.
            var under = !ink ? null : sheet.Add($"{name}/{c} ink", box, cv =>
            {
                using var p = Glyphs.Line(c.ToString(), size, weight); using var f = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeWidth = size * .34f, StrokeJoin = SKStrokeJoin.Round };
                // The fill closes what the stroke leaves open inside. The second turn repeats both
                // size * .08 lower, 3.2 for size 40, so the outline is heavier at the bottom.
                for (int i = 0; i < 2; i++) { f.Style = SKPaintStyle.Stroke; cv.DrawPath(p, f); f.Style = SKPaintStyle.Fill; cv.DrawPath(p, f); cv.Translate(0, size * .08f); }
            });
            // Advance is scaled as a measure for size 100: an advance of 60 becomes 24 at size 40.
            face.Add(c, new(fill, under, Glyphs.Advance(c, weight) * size / 100));
        }
        return face;
    }

    /// <summary>
    /// Null until Interface has run. The damage numbers of the battle use Title, so no blow may
    /// land before that.
    /// </summary>
    public static Alphabet Title = null!, Plain = null!;

    /// <summary>
    /// Where a body is given it repeats the size handed to the drawing code, while the box is
    /// larger to hold outline and shadow. When a size changes, change the callback, the box and the
    /// body together.
    /// </summary>
    public static Sheet Interface()
    {
        var s = new Sheet("interface"); var full = new SKRect(-100, -100, 100, 100);
        Title = Letters(s, "title", 40, .27f, true); Plain = Letters(s, "plain", 26, .21f, false);
        foreach (var (name, draw) in Icons.All) s.Add("icon/" + name, full, draw, .6f);
        // The shadow of the panel lies 14 lower, so it ends at 254, and a blur of sigma 7 fades
        // out about 21 further on. The box reaches 276 to take it in.
        s.Add("panel", new(-24, -24, 264, 276), c => Ui.Panel(c, 0, 0, 240, 240), border: 92, body: new(0, 0, 240, 240));
        foreach (var (name, k) in new[] { ("green", Ui.Green), ("blue", Ui.Blue), ("orange", Ui.Orange), ("grey", Ui.Gray), ("violet", Ink.C("#6B67D8")) })
            s.Add("button/" + name, new(-16, -12, 216, 120), c => Ui.Button(c, 0, 0, 200, 96, k, ""), border: 50, body: new(0, 0, 200, 96));
        s.Add("ribbon", new(-80, -12, 320, 116), c => Ui.Ribbon(c, 120, 0, 240, "", Ui.Orange), border: 60, body: new(0, 0, 240, 80));
        // The brown shape shows 3 units at the left, top and right but 6 below, as -3 + 109 = 106
        // against 100, which makes the row look raised.
        s.Add("row", new(-4, -4, 104, 108), c => { Round(c, -3, -3, 106, 109, 27, Ink.C("#C9A98A").A(.55f)); Round(c, 0, 0, 100, 100, 24, default, Down(0, 100, Ink.C("#FFFFFF"), Ink.C("#FFF0D2"))); }, border: 34, body: new(0, 0, 100, 100));
        // The light shape starts 5 units lower than the dark one and ends with it, so a dark strip
        // stays at the top and the well looks sunken.
        s.Add("well", new(0, 0, 100, 100), c => { Round(c, 0, 0, 100, 100, 26, Ink.C("#D9B48C").A(.45f)); Round(c, 0, 5, 100, 95, 25, Ink.C("#F3DDB8")); }, border: 34);
        s.Add("pill", new(-6, -6, 106, 64), c => { Round(c, -4, -4, 108, 58, 28, Ink.Line); Round(c, 0, 0, 100, 50, 25, default, Down(0, 50, Ink.C("#2A2760"), Ink.C("#4B47A0"))); }, border: 34, body: new(0, 0, 100, 50));
        // The border of 21 is the 4 units of outline plus the corner radius 17, so the round ends
        // lie wholly within it.
        s.Add("bar", new(-4, -4, 64, 38), c => { Round(c, -4, -4, 68, 42, 21, Ink.Line); Round(c, 0, 0, 60, 34, 17, Ink.C("#4A4688")); }, border: 21, body: new(0, 0, 60, 34));
        foreach (var (name, k) in new[] { ("green", Ui.Green), ("orange", Ui.Orange) })
            s.Add("bar/" + name, new(0, 0, 300, 34), c => { Round(c, 0, 0, 300, 34, 17, default, Down(0, 34, Ink.Mix(k, SKColors.White, .35f), k, Ink.Shade(k, .5f))); Round(c, 10, 5, 280, 7, 3.5f, SKColors.White.A(.45f)); });
        foreach (var (name, a, b) in new[] { ("off", "#8B8DAA", "#A5A7C4"), ("on", "#2FA846", "#62DB5E") })
            s.Add("switch/" + name, new(-6, -6, 166, 84), c => { Round(c, -5, -5, 170, 84, 42, Ink.Line); Round(c, 0, 0, 160, 74, 37, default, Down(0, 74, Ink.C(a), Ink.C(b))); }, body: new(0, 0, 160, 74));
        // The knob is drawn around the origin, unlike the track, whose origin is its top left
        // corner. Code that places the two has to allow for that.
        s.Add("switch/knob", new(-46, -46, 46, 52), c => new Pen(c) { OuterW = 5, InnerW = 5 }.Compose(p => p.Draw(Oval(0, 0, 38, 38), Ink.C("#FFF8EA"), new Look { Depth = 7, Rim = 4 })), body: new(-40, -40, 40, 40));
        s.Add("close", new(-50, -50, 50, 58), c => new Pen(c) { OuterW = 6, InnerW = 5 }.Compose(p => { p.Draw(Oval(0, 0, 40, 40), Ink.C("#FF5468"), new Look { Depth = 8, Rim = 5 }); p.Stroke(P("M-13-13L13 13M13-13L-13 13"), 11, SKColors.White); }), body: new(-44, -44, 44, 44));
        s.Add("dot", new(-24, -24, 24, 26), c => new Pen(c) { OuterW = 4, InnerW = 4 }.Compose(p => p.Draw(Oval(0, 0, 16, 16), Ink.C("#FF3B52"), Look.Small)), body: new(-20, -20, 20, 20));
        s.Add("tick", new(-50, -50, 50, 50), c => new Pen(c) { OuterW = 7, InnerW = 7 }.Compose(p => p.Draw(S("-38,-2! -22,-16! -8,0! 24,-34! 38,-20! -8,30!", k: .1f), Ui.Green, Look.Small)));
        s.Add("gear", full, Gear, .5f); s.Add("note", full, c => Note(c), .5f); s.Add("speaker", full, Speaker, .5f); s.Add("phone", full, Phone, .5f); s.Add("list", full, Board, .5f);
        s.Add("white", new(0, 0, 8, 8), c => c.Clear(SKColors.White), border: 2);
        s.Add("shade", new(0, 0, 8, 64), c => { using var f = new SKPaint { Shader = Down(0, 64, SKColors.White, SKColors.White.A(0)) }; c.DrawRect(0, 0, 8, 64, f); });
        // The cabinet keeps the coordinates of the whole 1080 wide screen, hence a box that starts
        // at y 990. Its painting goes on to 1920, but the box ends at 1722.
        s.Add("cabinet", new(0, 990, 1080, 1722), Cabinet.Draw);
        return s;
    }

    public static Sheet Scenery(Biome b)
    {
        var s = new Sheet("scenery"); // far layers end where the ground begins
        // A for loop has one i for all its turns, so a callback run later would see 7. The copy k
        // gives each layer its own number. The names layer/0 to layer/6 are what Battle asks for.
        for (int i = 0; i < 7; i++) { int k = i; s.Add($"layer/{i}", new(0, 0, Scene.W, i < 5 ? 770 : Scene.H), c => Scene.Layer(c, b, k)); }
        return s;
    }

    /// <summary>
    /// Battle finds these pictures by name, among them burst/0 to burst/9 and life/hero, so
    /// renaming one here breaks the lookup there. The sheet passed in must not hold the same names
    /// for other pictures.
    /// </summary>
    public static Sheet Effects(Sheet s)
    {
        s.Add("shadow", new(-90, -20, 90, 20), c => { using var f = new SKPaint { IsAntialias = true, Color = Ink.Line.A(.32f) }; c.DrawOval(0, 0, 80, 14, f); });
        s.Add("glow", new(-64, -64, 64, 64), c => new Pen(c).Glow(0, 0, 62, SKColors.White, 1));
        // The head of the shot lies at the origin and the tail points to negative x. Battle can
        // thus turn the sprite by the angle of flight and move its origin to the target. The stop
        // at .6 falls at x = -48.
        s.Add("shot", new(-130, -14, 14, 14), c => { using var f = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(-120, 0), default, [SKColors.White.A(0), SKColors.White.A(.8f), SKColors.White], [0, .6f, 1], SKShaderTileMode.Clamp) }; c.DrawPath(Limb(-115, 0, 0, 0, 2, 8), f); });
        s.Add("muzzle", new(-20, -50, 90, 50), c => Machines.Muzzle(c, Ink.C("#FFC23A")));
        s.Add("star", new(-80, -80, 80, 80), c => { var p = new Pen(c); p.Dot(Icons.Star(0, 0, 62, 24, 8), Ink.C("#FFC83D")); p.Dot(Icons.Star(0, 0, 40, 15, 8), SKColors.White); });
        // t is the middle of a tenth, from .05 to .95, so the burst is not drawn at its very start
        // or end. It is declared inside the loop so that each callback keeps its own value.
        for (int i = 0; i < 10; i++) { float t = (i + .5f) / 10; s.Add($"burst/{i}", new(-190, -190, 190, 190), c => Machines.Burst(c, t), .6f); }
        s.Add("coin", new(-100, -100, 100, 100), Icons.Coin, .4f);
        s.Add("life", new(-4, -4, 104, 18), c => { Round(c, -4, -4, 108, 22, 11, Ink.Line); Round(c, 0, 0, 100, 14, 7, Ink.C("#4A4688")); }, body: new(0, 0, 100, 14));
        foreach (var (name, k) in new[] { ("hero", Ui.Green), ("monster", Ui.Quality[5]) }) s.Add("life/" + name, new(0, 0, 100, 14), c => { Round(c, 0, 0, 100, 14, 7, default, Down(0, 14, Ink.Mix(k, SKColors.White, .4f), k)); });
        return s;
    }

    /// <summary>
    /// The teeth reach in to 38 units from the centre, well inside the disc of radius 52, so the
    /// union is one shape with one outline. They stop short of the hole of radius 24.
    /// </summary>
    static void Gear(SKCanvas c) { var p = new Pen(c); var g = Oval(0, 0, 52, 52); for (int i = 0; i < 8; i++) g = g.Op(Tf(Box(-15, -78, 30, 40, 8), 1, 1, i * 45), SKPathOp.Union); g = g.Op(Oval(0, 0, 24, 24), SKPathOp.Difference); p.Compose(() => p.Draw(g, Ink.C("#B8C2E0"), new Look { Depth = 9, Rim = 6 })); }
    static void Note(SKCanvas c) { var p = new Pen(c); p.Compose(() => { p.Draw(P("M-34-62L52-78L52-50L-34-34Z"), Ui.Blue, Look.Small); p.Draw(Box(-36, -60, 14, 108, 6), Ui.Blue, Look.Small); p.Draw(Box(40, -74, 14, 104, 6), Ui.Blue, Look.Small); p.Draw(Oval(-42, 48, 25, 19), Ui.Blue, new Look { Depth = 7, Rim = 5 }); p.Draw(Oval(34, 32, 25, 19), Ui.Blue, new Look { Depth = 7, Rim = 5 }); }); }
    /// <summary>
    /// The same waves are stroked twice, 20 wide in ink and then 10 wide in colour, which leaves 5
    /// units of ink on either side. Pass is set by hand because these strokes come after Compose.
    /// </summary>
    static void Speaker(SKCanvas c) { var p = new Pen(c); p.Compose(() => p.Draw(P("M-70-24L-34-24L8-60L8 60L-34 24L-70 24Z"), Ui.Orange, new Look { Depth = 9, Rim = 6 })); p.Pass = Pass.Fill; p.Stroke(P("M30-26Q46 0 30 26M52-44Q78 0 52 44"), 20, Ink.Line); p.Stroke(P("M30-26Q46 0 30 26M52-44Q78 0 52 44"), 10, Ink.C("#FFD07A")); }
    /// <summary>
    /// The turn of -12 degrees covers the case, screen and waves alike, and Save and Restore keep
    /// it from the caller's canvas.
    /// </summary>
    static void Phone(SKCanvas c) { c.Save(); c.RotateDegrees(-12); var p = new Pen(c); p.Compose(() => p.Draw(Box(-36, -66, 72, 132, 16), Ink.C("#6B67D8"), new Look { Depth = 9, Rim = 6 })); p.Pass = Pass.Fill; p.Dot(Box(-26, -50, 52, 92, 8), Ink.C("#A6E3FF")); p.Stroke(P("M-62-30Q-74 0-62 30M62-30Q74 0 62 30"), 20, Ink.Line); p.Stroke(P("M-62-30Q-74 0-62 30M62-30Q74 0 62 30"), 10, Ink.C("#FF8FA8")); c.Restore(); }
    /// <summary>
    /// The second action of Compose lays paper and clip over the board. The three rows, 30 units
    /// apart, come last so that they lie on the paper.
    /// </summary>
    static void Board(SKCanvas c) { var p = new Pen(c); p.Compose(() => p.Draw(Box(-58, -66, 116, 142, 16), Ink.C("#B5652F"), new Look { Depth = 9, Rim = 6 }), () => { p.Draw(Box(-44, -46, 88, 108, 8), Ink.C("#FFF8EA"), Look.Small); p.Draw(Box(-26, -78, 52, 28, 10), Ink.C("#FFC22E"), Look.Small); }); p.Pass = Pass.Fill; foreach (var y in new[] { -22f, 8f, 38f }) { p.Stroke(P($"M-32 {y}L-26 {y + 7}L-15 {y - 8}"), 7, Ui.Green); p.Stroke(P($"M0 {y}L30 {y}"), 8, Ink.C("#A79BC8")); } }
}

/// The slot machine below the battle; a still picture in this prototype.
static class Cabinet
{
    public static void Draw(SKCanvas c)
    {
        using var f = new SKPaint { IsAntialias = true };
        // The shader goes back to null after use, since a paint with a shader takes just the alpha
        // from its colour. The gradient is laid out to 1920, so at 1722 it has gone 78 percent of
        // the way.
        f.Shader = SKShader.CreateLinearGradient(new(0, 1000), new(0, 1920), [Ink.C("#5A57C8"), Ink.C("#2F2B66")], null, SKShaderTileMode.Clamp); c.DrawRect(0, 1000, 1080, 920, f); f.Shader = null;
        // A band leans 360 units to the right on its way up, so the count starts below zero: band
        // -3 stands at x = -360 at the bottom and reaches 0 at the top.
        f.Color = Ink.Line; c.DrawRect(0, 994, 1080, 10, f); f.Color = SKColors.White.A(.07f); for (int i = -4; i < 14; i++) { using var d = P($"M{i * 120} 1920L{i * 120 + 60} 1920L{i * 120 + 420} 1004L{i * 120 + 360} 1004Z"); c.DrawPath(d, f); }
        var q = new Pen(c) { OuterW = 9, InnerW = 5 }; var gold = Ink.C("#FFB92E");
        q.Compose(() => q.Draw(S("60,1130! 90,1060 540,1022 990,1060 1020,1130! 1030,1560! 540,1580 50,1560!", k: .3f), Ink.C("#E23F5C"), new Look { Depth = 16, Rim = 8 }), () => q.Draw(Box(96, 1140, 888, 340, 44), gold, new Look { Depth = 12, Rim = 8 }));
        // Lamps 7 to 18 are left out to make room for the title, so the arc breaks off at x = 327
        // and resumes at 753. Those with an even number are lit and get a glow.
        for (int i = 0; i < 26; i++) { if (i is > 6 and < 19) continue; float t = i / 25f, x = 130 + t * 820, y = 1104 - MathF.Sin(t * MathF.PI) * 36; var on = i % 2 == 0; q.Compose(() => q.Draw(Oval(x, y, 9, 9), on ? Ink.C("#FFF3A0") : Ink.C("#FF9A5A"), Look.Small)); if (on) q.Glow(x, y, 26, Ink.C("#FFE36A"), .6f); }
        Glyphs.Draw(c, "LUCKY YARD", 540, 1100, 40, Ink.C("#FFE36A"));
        for (int r = 0; r < 3; r++)
        {
            // The reels start at x = 124, 406 and 688. The ink shows 6 units around the 268 by 284
            // window.
            float x = 124 + r * 282; f.Shader = null; f.Color = Ink.Line; c.DrawRoundRect(new SKRect(x - 6, 1162, x + 274, 1458), 30, 30, f);
            // The clip stays on until the Restore after the second gradient, so the icons and both
            // gradients end at the rounded edge of the window.
            var win = Box(x, 1168, 268, 284, 24); c.Save(); c.ClipPath(win, SKClipOperation.Intersect, true); f.Color = SKColors.Black;
            f.Shader = SKShader.CreateLinearGradient(new(0, 1168), new(0, 1452), [Ink.C("#B9A6C8"), Ink.C("#FFF8EA"), Ink.C("#FFFFFF"), Ink.C("#FFF8EA"), Ink.C("#B9A6C8")], [0, .25f, .5f, .75f, 1], SKShaderTileMode.Clamp); c.DrawRect(x, 1160, 280, 300, f); f.Shader = null;
            // Icons sit at y 1114, 1310 and 1506 while the window runs from 1168 to 1452, so the
            // outer two are cut off. The numbers index Icons.All, which needs six entries at
            // least; the middle row reads 0, 0, 1.
            int[] col = r == 0 ? [3, 0, 1] : r == 1 ? [4, 0, 2] : [5, 1, 0]; for (int k = 0; k < 3; k++) { c.Save(); c.Translate(x + 134, 1310 + (k - 1) * 196); c.Scale(.92f); Icons.All[col[k]].Item2(c); c.Restore(); }
            // This gradient comes after the icons so that its shading lies over them as well as
            // over the strip.
            f.Color = SKColors.Black; f.Shader = SKShader.CreateLinearGradient(new(0, 1168), new(0, 1452), [Ink.Line.A(.75f), Ink.Line.A(0), Ink.Line.A(0), Ink.Line.A(.65f)], [0, .22f, .8f, 1], SKShaderTileMode.Clamp); c.DrawRect(x, 1160, 280, 300, f); f.Shader = null; c.Restore();
        }
    }
}
