using SkiaSharp;

namespace Art;

/// <summary>A big fish that spits small ones.</summary>
static class FishTurret
{
    static readonly Look Skin = new() { Depth = 10, Rim = 5, Gloss = 0.55f };

    public static void Draw(FigureBuilder figure, Turret turret)
    {
        figure.Group(Turrets.OnHead("head", pen =>
        {
            pen.Smooth("-50,-12! -78,-44 -104,-52! -96,-20 -88,-6! -102,16 -100,44! -76,32 -50,8!", turret.Trim);
            pen.Smooth("-34,-44! -30,-80! -8,-66! 10,-82! 20,-46!", turret.Trim, Look.Small);
        }));
        figure.Group(Turrets.OnHead("barrel", pen =>
        {
            pen.Smooth("20,-38! 70,-34 96,-42! 96,40! 70,32 20,38!", Tone.Shade(turret.Main, 0.25f), Skin);
            pen.Oval(100, -1, 18, 46, Tone.Hex("#FF8FA0"), Look.Metal);
            pen.Oval(104, -1, 10, 32, Tone.Hex("#5A1238"), Look.Flat);
        }));
        figure.Group(Turrets.OnHead("head", pen =>
        {
            using var body = Shapes.Smooth("-62,-6 -44,-42 0,-58 48,-46 64,-4 50,36 0,48 -44,34");
            pen.Draw(body, turret.Main, Skin);
            pen.Inside(body, () =>
            {
                pen.Smooth(
                    "-70,24! -30,22 20,28 70,10! 60,60 -60,60!", Tone.Mix(turret.Main, SKColors.White, 0.6f),
                    Look.Mark);
                pen.Line("M-34 -22q10 7 0 15M-18 -34q10 7 0 15M-20 -8q10 7 0 15", 4, Tone.Shade(turret.Main, 0.8f));
            });
            pen.Smooth("-22,10! -46,30 -42,46! -24,42 -6,24!", turret.Trim, Look.Small);
        }));
        figure.Group(Turrets.OnHead("glow", pen =>
        {
            pen.Disc(26, -18, 19, Palette.OffWhite, Look.Small);
            pen.Disc(31, -17, 9.5f, Palette.Ink, Look.Mark);
            pen.Disc(28, -21, 3.5f, SKColors.White, Look.Mark);
        }));
    }
}
