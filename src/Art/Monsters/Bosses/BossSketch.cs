using Host;
using SkiaSharp;

namespace Art;

/// <summary>What the drawings of all bosses share: joints, looks and marks of rank.</summary>
sealed class BossSketch
{
    const float Density = 0.86f;
    static readonly SKRect Box = new(-340, -560, 340, 50);

    public static readonly Look Body = new() { Depth = 20, Rim = 9, BackLight = 0.5f };
    public static readonly Look Armour = new() { Depth = 14, Rim = 7, Gloss = 0.4f, BackLight = 0.5f };
    public static readonly Look Fitting = new() { Depth = 8, Rim = 4 };
    public static readonly Look Jewel = new() { Depth = 4, Rim = 2, Gloss = 0.8f };

    readonly Boss boss;
    readonly FigureBuilder figure;

    public BossSketch(Boss boss)
    {
        this.boss = boss;
        figure = new FigureBuilder(boss.Name, Box, Density) { InkWidth = 1.22f };
    }

    public Rig Rig => figure.Rig;

    public void Joint(string name, string? parent, float x, float y) =>
        figure.Bone(name, parent, x * boss.Size, y * boss.Size);

    /// <summary>A group on one joint, drawn in the whole figure's units.</summary>
    public void Group(string joint, Action<Pen> draw) =>
        figure.Group((joint, pen => pen.At(0, 0, 0, () => draw(pen), boss.Size)));

    public Figure Build()
    {
        figure.Skin("default");
        return figure.Build();
    }

    /// <summary>Fire that shines from inside a shape: a dark edge, flames, a bright core.</summary>
    public void Blaze(Pen pen, SKPath opening, string flames)
    {
        pen.Draw(opening, Tone.Shade(boss.Fire.Deep, 1.3f), Look.Flat);
        pen.Inside(opening, () =>
        {
            var box = opening.Bounds;
            using var shader = SKShader.CreateLinearGradient(
                new SKPoint(0, box.Top), new SKPoint(0, box.Bottom),
                [Tone.Shade(boss.Fire.Deep, 1.1f), boss.Fire.Deep, boss.Fire.Flame, boss.Fire.Core],
                [0, 0.4f, 0.72f, 1],
                SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            pen.Canvas.DrawPath(opening, paint);
            pen.Smooth(flames, boss.Fire.Core.Fade(0.85f), Look.Mark);
        });
    }

    /// <summary>The mark of rank, around the middle of its lower edge.</summary>
    public void DrawRank(Pen pen)
    {
        switch (boss.Rank)
        {
            case Rank.Crown:
                Crown(pen);
                break;
            case Rank.Horns:
                Horns(pen);
                break;
            case Rank.Spikes:
                IceCrown(pen);
                break;
        }
    }

    void Crown(Pen pen)
    {
        pen.Smooth("-62,0! -84,-72! -40,-38! -8,-96! 26,-40! 70,-76! 60,-6! 0,10", boss.Trim, Armour);
        foreach (var (x, y) in new[] { (-84, -74), (-8, -98), (70, -78) })
            pen.Disc(x, y, 8, Tone.Lit(boss.Trim, 0.6f), Look.Small);
        foreach (var (x, y) in new[] { (-36, -12), (-2, -8), (32, -14) })
            pen.Oval(x, y, 9, 10, boss.Fire.Flame, Jewel);
    }

    void Horns(Pen pen)
    {
        pen.Smooth("-60,20! -104,10 -136,-40 -128,-96! -108,-58 -76,-34 -34,-20!", boss.Trim, Armour);
        pen.Smooth("48,20! 100,4 138,-46 136,-104! 110,-62 74,-38 26,-22!", boss.Trim, Armour);
        pen.Line("M-112 -14L-92 -38M-84 4L-62 -24M104 -16L86 -42M78 4L58 -26", 6, Tone.Shade(boss.Trim, 0.9f));
    }

    void IceCrown(Pen pen)
    {
        var places = new[]
        {
            (-64, -34f, 0.95f), (62, 36f, 1f), (-34, -17f, 1.35f), (34, 19f, 1.4f), (0, 2f, 1.8f),
        };
        foreach (var (x, turn, size) in places)
            GrownCrests.Crystal(pen, x, 2, turn, size, Tone.Mix(boss.Fire.Flame, boss.Fire.Core, 0.3f));
        pen.Smooth("-82,-8! 0,8 80,-12! 78,12 0,30 -80,14", boss.Trim, Fitting);
    }
}
