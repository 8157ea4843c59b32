/*
 * Turns text into filled outlines from skeletons held as SVG path strings, with y growing
 * downwards and the baseline at 0. The table G is filled before first use, and the static
 * constructor then derives '9' from the shape of '6'. Line strokes the skeleton of each known
 * character, sets the results side by side in 100-unit space and scales the whole at the end. Draw
 * takes that outline, aligns it to the caller's point and paints ink and gradient. Advance repeats
 * the spacing sum inside Line, so the two must change together.
 */
using SkiaSharp;
namespace Preview;
/// Own display face: every glyph is a skeleton (cap height 100, x height 66) drawn with a fat round stroke.
public static class Glyphs
{
    /// <summary>
    /// 'Q' and 'R' are these two strings with one more stroke appended as a further "M" subpath, so
    /// an edit here alters two letters at once.
    /// </summary>
    const string O = "M33-100C54-100 66-80 66-50C66-20 54 0 33 0C12 0 0-20 0-50C0-80 12-100 33-100Z", Pp = "M0 0L0-100L28-100C48-100 56-88 56-72C56-54 46-44 28-44L0-44";
    /// <summary>
    /// The right edge of Bowl at x 52 meets the stems of 'a', 'd', 'g' and 'q'; the left edge of
    /// BowlL at x 0 meets those of 'b' and 'p'. Moving an edge means moving those stems too.
    /// </summary>
    const string Six = "M50-88C44-96 38-100 30-100C10-100 0-78 0-44C0-16 12 0 30 0C46 0 58-12 58-31C58-50 46-60 30-60C16-60 4-52 0-38", Bowl = "M52-33C52-54 42-66 26-66C10-66 0-52 0-33C0-14 10 0 26 0C42 0 52-14 52-33Z", BowlL = "M0-33C0-54 10-66 26-66C42-66 52-52 52-33C52-14 42 0 26 0C10 0 0-14 0-33Z";
    /// <summary>
    /// Descenders have positive y, as in 'p', which ends at 34. Dots are lines one unit long that
    /// the round caps swell into a disc. A key entered twice would silently replace the first
    /// entry.
    /// </summary>
    static readonly Dictionary<char, string> G = new()
    {
        ['A'] = "M0 0L32-100L64 0M12-32L52-32", ['B'] = "M0 0L0-100L26-100C42-100 50-90 50-77C50-62 40-54 26-54L0-54M26-54C46-54 56-44 56-28C56-10 44 0 26 0L0 0", ['C'] = "M60-80C54-93 45-100 33-100C12-100 0-80 0-50C0-20 12 0 33 0C45 0 55-7 61-20",
        ['D'] = "M0 0L0-100L24-100C48-100 62-80 62-50C62-20 48 0 24 0Z", ['E'] = "M50-100L0-100L0 0L51 0M0-50L42-50", ['F'] = "M50-100L0-100L0 0M0-48L42-48", ['G'] = "M60-82C54-94 45-100 33-100C12-100 0-80 0-50C0-20 12 0 33 0C52 0 64-12 64-34L64-42L40-42",
        ['H'] = "M0-100L0 0M60-100L60 0M0-50L60-50", ['I'] = "M0-100L0 0", ['J'] = "M44-100L44-28C44-8 34 0 21 0C8 0 0-8 0-22", ['K'] = "M0-100L0 0M56-100L4-44M24-62L58 0", ['L'] = "M0-100L0 0L46 0", ['M'] = "M0 0L0-100L38-34L76-100L76 0", ['N'] = "M0 0L0-100L60 0L60-100",
        ['O'] = O, ['P'] = Pp, ['Q'] = O + "M44-26L70 6", ['R'] = Pp + "M28-44L58 0", ['S'] = "M54-84C48-95 40-100 29-100C12-100 2-90 2-76C2-44 57-58 57-26C57-10 45 0 29 0C14 0 4-6 0-18", ['T'] = "M0-100L64-100M32-100L32 0", ['U'] = "M0-100L0-32C0-10 12 0 30 0C48 0 60-10 60-32L60-100",
        ['V'] = "M0-100L33 0L66-100", ['W'] = "M0-100L24 0L48-78L72 0L96-100", ['X'] = "M0-100L60 0M60-100L0 0", ['Y'] = "M0-100L32-46L64-100M32-46L32 0", ['Z'] = "M2-100L56-100L0 0L58 0",
        ['0'] = "M31-100C50-100 62-80 62-50C62-20 50 0 31 0C12 0 0-20 0-50C0-80 12-100 31-100Z", ['1'] = "M0-80L26-100L26 0", ['2'] = "M2-76C4-92 14-100 28-100C44-100 54-90 54-74C54-50 22-32 2 0L57 0", ['3'] = "M2-86C8-95 16-100 28-100C44-100 54-90 54-77C54-62 42-54 24-54C44-54 57-45 57-28C57-10 44 0 28 0C14 0 4-6 0-18",
        ['4'] = "M44 0L44-100L0-30L62-30", ['5'] = "M52-100L8-100L4-56C12-62 20-64 28-64C46-64 57-52 57-33C57-12 44 0 27 0C14 0 4-6 0-16", ['6'] = Six, ['7'] = "M0-100L56-100L18 0", ['8'] = "M29-54C14-54 4-64 4-77C4-91 14-100 29-100C44-100 54-91 54-77C54-64 44-54 29-54C12-54 0-44 0-27C0-10 12 0 29 0C46 0 58-10 58-27C58-44 46-54 29-54Z",
        ['a'] = Bowl + "M52-66L52 0", ['b'] = "M0-104L0 0" + BowlL, ['c'] = "M47-55C41-62 34-66 26-66C10-66 0-52 0-33C0-14 10 0 26 0C35 0 42-4 48-12", ['d'] = Bowl + "M52-104L52 0", ['e'] = "M2-35L51-35C51-55 41-66 26-66C10-66 0-52 0-33C0-14 10 0 27 0C36 0 43-4 48-10", ['f'] = "M36-102C20-106 12-98 12-82L12 0M0-62L30-62",
        ['g'] = Bowl + "M52-66L52 8C52 26 40 34 26 34C16 34 8 30 4 24", ['h'] = "M0-104L0 0M0-38C0-56 10-66 25-66C42-66 50-56 50-40L50 0", ['i'] = "M0-66L0 0M0-100L0-99", ['j'] = "M14-66L14 14C14 28 6 34-4 32M14-100L14-99", ['k'] = "M0-104L0 0M42-66L4-28M17-38L44 0", ['l'] = "M0-104L0 0", ['m'] = "M0-66L0 0M0-40C0-56 8-66 21-66C34-66 41-56 41-40L41 0M41-40C41-56 49-66 62-66C75-66 82-56 82-40L82 0",
        ['n'] = "M0-66L0 0M0-38C0-56 10-66 25-66C42-66 50-56 50-40L50 0", ['o'] = "M27-66C44-66 54-52 54-33C54-14 44 0 27 0C10 0 0-14 0-33C0-52 10-66 27-66Z", ['p'] = "M0-66L0 34" + BowlL, ['q'] = Bowl + "M52-66L52 34", ['r'] = "M0-66L0 0M0-38C2-56 12-66 30-64", ['s'] = "M42-56C38-62 32-66 23-66C10-66 2-59 2-49C2-27 44-40 44-17C44-6 34 0 22 0C12 0 4-4 0-11",
        ['t'] = "M14-92L14-20C14-4 22 2 36-2M0-62L32-62", ['u'] = "M0-66L0-26C0-8 10 0 25 0C40 0 50-10 50-28M50-66L50 0", ['v'] = "M0-66L25 0L50-66", ['w'] = "M0-66L19 0L38-56L57 0L76-66", ['x'] = "M0-66L46 0M46-66L0 0", ['y'] = "M0-66L25-4M50-66L24 6C18 24 10 34-2 32", ['z'] = "M2-66L44-66L0 0L46 0",
        ['.'] = "M0-1L0 0", [','] = "M4-2L0 14", ['!'] = "M0-100L0-38M0-1L0 0", ['?'] = "M2-80C6-94 14-100 26-100C42-100 50-90 50-76C50-56 26-56 26-34M26-1L26 0", [':'] = "M0-56L0-55M0-3L0-2", ['+'] = "M0-48L48-48M24-72L24-24", ['-'] = "M0-44L34-44", ['/'] = "M0 8L40-108", ['%'] = "M14-100C24-100 28-92 28-84C28-74 22-68 14-68C6-68 0-74 0-84C0-92 6-100 14-100ZM72-32C82-32 86-24 86-16C86-6 80 0 72 0C64 0 58-6 58-16C58-24 64-32 72-32ZM70-100L16 0", ['\''] = "M0-100L0-78", ['('] = "M20-110C4-80 4-20 20 12", [')'] = "M0-110C16-80 16-20 0 12",
    };
    /// <summary>
    /// The half turn about (29, -50) sends (x, y) to (58 - x, -100 - y), so the start of Six at
    /// (50, -88) lands on (8, -12) and the digit stays between baseline and cap height.
    /// </summary>
    static Glyphs() { var p = SKPath.ParseSvgPathData(Six); p.Transform(SKMatrix.CreateRotationDegrees(180, 29, -50)); G['9'] = p.ToSvgPathData(); }
    public static IEnumerable<char> Letters => G.Keys;
    /// How far the next letter stands, for a cap height of 100.
    public static float Advance(char c, float weight) { using var p = SKPath.ParseSvgPathData(G[c]); var b = p.TightBounds; return b.Right - MathF.Min(0, b.Left) + weight * 100 + 8; }
    /// Outline of a line of text, its cap height scaled to size; weight is the stroke as a part of the cap height.
    public static SKPath Line(string s, float size, float weight = .27f)
    {
        float k = size / 100, w = weight * 100, x = 0; var all = new SKPath();
        foreach (var c in s)
        {
            if (c == ' ') { x += 48; continue; }
            // An unknown character leaves no gap: x has not moved yet, so its neighbours close up.
            if (!G.TryGetValue(c, out var d)) continue;
            using var p = SKPath.ParseSvgPathData(d); var b = p.TightBounds;
            using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = w, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
            // The stroke spreads w / 2 to each side of the skeleton, hence the shift by that half.
            // Just a negative left bound is cancelled; a positive one, such as the 2 of '?', stays
            // as side space.
            using var o = new SKPath(); pen.GetFillPath(p, o); o.Transform(SKMatrix.CreateTranslation(x + w / 2 - MathF.Min(0, b.Left), 0)); all.AddPath(o);
            x += b.Right - MathF.Min(0, b.Left) + w + 8;
        }
        // Simplify merges overlapping strokes, such as the bar and legs of 'A', so that Draw does
        // not ink the seams inside a letter. It gives null on failure, and then the unmerged path
        // is returned. The caller disposes of the result.
        all.Transform(SKMatrix.CreateScale(k, k)); return all.Simplify() ?? all;
    }
    /// Game text: thick ink below (dropped a little), gradient fill, lit upper half.
    public static void Draw(SKCanvas c, string s, float x, float y, float size, SKColor col, int align = 1, float ink = .16f, SKColor? inkCol = null)
    {
        // An align of 0 puts the left edge at x, 1 the middle, and other values the right edge; y
        // is the baseline.
        using var p = Line(s, size); var b = p.TightBounds; float dx = align == 0 ? -b.Left : align == 1 ? -b.MidX : -b.Right;
        p.Transform(SKMatrix.CreateTranslation(x + dx, y)); b = p.TightBounds; var ic = inkCol ?? Ink.Line;
        // A stroke is centred on the outline, so half of it lies outside: size 100 with ink .16
        // gives a width of 32, of which 16 shows around the letter.
        using var f = new SKPaint { IsAntialias = true, Color = ic, Style = SKPaintStyle.Stroke, StrokeWidth = size * ink * 2, StrokeJoin = SKStrokeJoin.Round };
        // The dropped copy (i = 1) goes down first and the one in place (i = 0) covers it.
        if (ink > 0) for (int i = 1; i >= 0; i--) { c.Save(); c.Translate(0, size * .07f * i); f.Style = SKPaintStyle.Stroke; c.DrawPath(p, f); f.Style = SKPaintStyle.Fill; c.DrawPath(p, f); c.Restore(); }
        // The shader replaces the ink colour, but the alpha of that colour still applies to the
        // gradient.
        f.Style = SKPaintStyle.Fill; f.Shader = SKShader.CreateLinearGradient(new(0, b.Top), new(0, b.Bottom), [Ink.Mix(col, SKColors.White, .55f), col, Ink.Shade(col, .35f)], [0, .55f, 1], SKShaderTileMode.Clamp);
        c.DrawPath(p, f);
    }
}
