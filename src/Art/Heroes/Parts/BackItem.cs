using static Art.Shapes;

namespace Art;

/// <summary>Something on the back, drawn from the hip.</summary>
/// <param name="Swing">How far it lags behind the body: 0 for a box, 1 for light cloth.</param>
public sealed record BackItem(PartDrawing? Draw, float Swing = 0)
{
    public static readonly BackItem None = new(Draw: null);
    public static readonly BackItem Cape = new(BackItemArt.Cape, 1);
    public static readonly BackItem Pack = new(BackItemArt.Pack, 0.15f);
    public static readonly BackItem Tank = new(BackItemArt.Tank, 0.1f);
    public static readonly BackItem Scarf = new(BackItemArt.Scarf, 1.2f);
}

static class BackItemArt
{
    public static void Cape(Pen pen, Wearer who)
    {
        pen.Smooth("-10,-64 -34,-58 -54,-20 -72,34! -52,30 -44,42! -28,34 -14,38! 0,0", who.Accent);
        pen.Line("M-34-40Q-44-6-50 24M-20-30Q-26 0-28 24", 4, Tone.Shade(who.Accent));
    }

    public static void Pack(Pen pen, Wearer who)
    {
        pen.Box(-62, -66, 44, 62, 14, Palette.Leather);
        pen.Box(-66, -34, 24, 26, 7, Tone.Lit(Palette.Leather, 0.3f), Look.Small);
        pen.Limb(-58, -72, -22, -72, 9, 9, who.Accent, Look.Small);
    }

    public static void Tank(Pen pen, Wearer who)
    {
        pen.Box(-36, -72, 20, 62, 10, Palette.Steel, Look.Metal);
        pen.Box(-52, -86, 10, 12, 3, Palette.Steel, Look.Small);
        pen.Box(-60, -76, 26, 70, 13, who.Accent, Look.Metal);
        pen.Line("M-58-58L-36-58M-58-24L-36-24", 5, Tone.Shade(who.Accent));
    }

    public static void Scarf(Pen pen, Wearer who)
    {
        pen.Smooth("-6,-66 -40,-64 -78,-76! -72,-62 -86,-50! -46,-44 -8,-52", who.Accent);
        pen.Line("M-26-58Q-48-56-66-62", 3.5f, Tone.Shade(who.Accent));
    }
}
