namespace Art;

/// <summary>A coil that gathers energy in a ball.</summary>
static class CoilTurret
{
    static readonly Look Shell = new() { Depth = 9, Rim = 5, Gloss = 0.55f };

    public static void Draw(FigureBuilder figure, Turret turret)
    {
        figure.Group(Turrets.OnHead("head", pen =>
        {
            pen.Smooth("-40,-30! -84,-52! -66,-10! -92,8! -50,18!", Tone.Shade(turret.Main, 0.3f), Look.Small);
        }));
        figure.Group(Turrets.OnHead("barrel", pen =>
        {
            pen.Limb(20, -2, 104, -2, 10, 8, Palette.Gunmetal);
            foreach (int x in new[] { 50, 69, 88 })
                pen.Oval(x, -2, 8, 32 - (x - 50) * 0.2f, turret.Trim, Look.Metal);
        }));
        figure.Group(Turrets.OnHead("barrel", pen =>
        {
            pen.Disc(118, -2, 19, turret.Light, Shell);
            pen.Disc(115, -5, 9, SkiaSharp.SKColors.White, Look.Mark);
            pen.Glow(118, -2, 58, turret.Light, 0.7f);
        }));
        figure.Group(Turrets.OnHead("head", pen =>
        {
            pen.Disc(-6, -6, 54, turret.Main, Shell);
            pen.Thick("M-56 -20Q-8 10 46 -22", 12, turret.Trim, Look.Small);
        }));
        figure.Group(Turrets.OnHead("glow", pen =>
        {
            pen.Disc(2, -4, 24, Palette.Night, Look.Small);
            pen.Smooth("6,-22! -10,0! 1,0! -5,16! 14,-8! 3,-8!", turret.Light, Look.Mark);
            pen.Glow(2, -4, 44, turret.Light, 0.55f);
        }));
    }
}
