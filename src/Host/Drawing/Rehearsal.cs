using System.Numerics;
using SkiaSharp;

namespace Host;

/// <summary>
/// Paints a dot in every look. A graphics card translates its programs when they are first used, which takes longer
/// than a frame; it should do so while the game loads, not at the first hit of the first battle.
/// </summary>
static class Rehearsal
{
    public static void Play(SKCanvas canvas)
    {
        var painter = new Painter();
        var dot = new Node { Size = Vector2.One }.Add(new Image { Sprite = Sprite.White });
        painter.Begin(canvas, Matrix3x2.Identity);
        dot.Paint(painter);
        dot.Flash = 0.5f;
        dot.Paint(painter);
        dot.Dissolve = 0.5f;
        dot.Paint(painter);
        dot.Flash = 0;
        dot.Paint(painter);
        dot.Dissolve = 0;
        dot.Blend = SKBlendMode.Plus;
        dot.Paint(painter);
        dot.Blend = SKBlendMode.SrcOver;
        painter.PushFade(dot.Node, dot.Node.Area, 0.5f);
        dot.Paint(painter);
        painter.PopFade();
        painter.End();
        canvas.Clear();
    }
}
