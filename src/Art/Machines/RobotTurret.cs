namespace Art;

/// <summary>A round robot head with a cannon for a nose.</summary>
static class RobotTurret
{
    static readonly Look Shell = new() { Depth = 9, Rim = 5, Gloss = 0.5f };

    public static void Draw(FigureBuilder figure, Turret turret)
    {
        figure.Group(Turrets.OnHead("head", pen =>
        {
            pen.Limb(-14, -50, -26, -80, 4.5f, 3.5f, Palette.Gunmetal, Look.Small);
            pen.Disc(-28, -86, 9, turret.Light, Look.Small);
        }));
        figure.Group(Turrets.OnHead("barrel", pen =>
        {
            pen.Box(24, -18, 88, 36, 9, Palette.Gunmetal, Look.Metal);
            pen.Box(60, -20, 12, 40, 5, Palette.Steel, Look.Small);
            pen.Box(98, -25, 27, 50, 9, turret.Main, Look.Metal);
        }));
        figure.Group(Turrets.OnHead("head", pen =>
        {
            pen.Smooth("-64,-14 -56,-44 -20,-58 26,-52 52,-26 52,14 30,38 -24,42 -58,24", turret.Main, Shell);
            pen.Smooth("-64,-10! -42,-6 -40,16 -57,24!", turret.Trim, Look.Small);
            pen.Smooth("-22,-26 4,-34 36,-26 42,-6 26,10 -8,10 -26,-4", Palette.Night, Look.Small);
            pen.Line("M-10 24L28 22", 5, Tone.Shade(turret.Main, 1.2f));
        }));
        figure.Group(Turrets.OnHead("glow", pen =>
        {
            pen.Oval(-6, -12, 7.5f, 11, turret.Light, Look.Mark);
            pen.Oval(20, -12, 7.5f, 11, turret.Light, Look.Mark);
            pen.Glow(6, -12, 46, turret.Light, 0.5f);
        }));
    }
}
