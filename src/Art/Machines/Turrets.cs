using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// The turrets beside the heroes: one figure with a skin and an idle clip for each. Their heads turn on the bone
/// "head", their barrels slide back when they fire.
/// </summary>
public static class Turrets
{
    public const string Name = "turrets";

    /// <summary>The clip of one that has reached another level.</summary>
    public const string Raised = "shengji";

    const float Density = 0.86f;
    const float HeadHeight = -96;
    static readonly SKRect Box = new(-130, -230, 190, 40);

    public static readonly Turret Robot = new("jiqiren", Tone.Hex("#E84A3C"), Tone.Hex("#FFC83D"), Tone.Hex("#FFE36A"));
    public static readonly Turret Coil = new("gaoneng", Tone.Hex("#2FA8A0"), Tone.Hex("#F0944A"), Tone.Hex("#6FF0FF"));
    public static readonly Turret Fish = new("xianyu", Tone.Hex("#6F8FD8"), Tone.Hex("#FFB84A"), Tone.Hex("#FFF1C2"));

    public static readonly Turret[] All = [Robot, Coil, Fish];

    public static Figure Make()
    {
        var figure = Skeleton();
        foreach (var turret in All)
        {
            Dress(figure, turret);
            figure.GrowingSkin(turret.Skin);
            TurretGrowth.AddBarrel(figure, turret);
            figure.GrowingSkin(Figure.SkinAt(turret.Skin, 2));
            TurretGrowth.AddGold(figure, turret);
            figure.Skin(Figure.SkinAt(turret.Skin, 3));
        }
        AddClips(figure.Rig);
        return figure.Build();
    }

    /// <summary>The turret at rest, as one picture.</summary>
    public static void Draw(Pen pen, Turret turret)
    {
        var figure = Skeleton();
        Dress(figure, turret);
        figure.Draw(pen);
    }

    static FigureBuilder Skeleton() => new FigureBuilder(Name, Box, Density)
        .Bone("body", null, 0, 0)
        .Bone("head", "body", 0, HeadHeight)
        .Bone("barrel", "head", 20, HeadHeight)
        .Bone("glow", "head", 2, HeadHeight - 6)
        .Bone("muzzle", "barrel", 128, HeadHeight)
        .Bone("middle", null, 0, HeadHeight)
        .Bone("top", null, 0, -190);

    static void Dress(FigureBuilder figure, Turret turret)
    {
        figure.Group(("body", pen => Foot(pen, turret)));
        Head(turret)(figure, turret);
    }

    static Action<FigureBuilder, Turret> Head(Turret turret) =>
        turret == Robot ? RobotTurret.Draw : turret == Coil ? CoilTurret.Draw : FishTurret.Draw;

    /// <summary>A part of the head, drawn around the point on which it turns.</summary>
    internal static (string, Action<Pen>) OnHead(string bone, Action<Pen> draw) =>
        (bone, pen => pen.At(0, HeadHeight, 0, () => draw(pen)));

    static void Foot(Pen pen, Turret turret)
    {
        pen.Limb(44, -30, 14, -74, 11, 10, Tone.Shade(Palette.Steel, 0.4f), Look.Small);
        pen.Limb(-44, -30, -14, -74, 11, 10, Palette.Steel, Look.Small);
        pen.Smooth("-78,0! -72,-22 -46,-34! 46,-34! 72,-22 78,0!", Palette.Gunmetal);
        pen.Box(-40, -26, 80, 10, 5, turret.Main, Look.Small);
        pen.Disc(-57, -12, 6, turret.Trim, Look.Small);
        pen.Disc(57, -12, 6, turret.Trim, Look.Small);
    }

    static void AddClips(Rig rig)
    {
        string[] idle = ["idle", .. All.Select(turret => turret.Skin)];
        foreach (string clip in idle)
            rig.Clip(clip, 2.4f)
                .Key(0)
                .Key(0.6f, ("head", new Shift(0, -1.5f, -3)), ("glow", new Shift(0, 0, 0, 1.08f, 1.08f)))
                .Key(1.2f)
                .Key(1.8f, ("head", new Shift(0, 1, 3)), ("glow", new Shift(0, 0, 0, 1.08f, 1.08f)))
                .Key(2.4f);
        rig.Clip(Raised, 0.7f)
            .Key(0)
            .Key(0.1f, ("body", new Shift(0, 0, 0, 1.09f, 0.86f)), ("head", new Shift(0, 6, 6)))
            .Key(
                0.26f, ("body", new Shift(0, -34, 0, 0.95f, 1.07f)), ("head", new Shift(-4, -8, -34)),
                ("barrel", new Shift(8, 0)), ("glow", new Shift(0, 0, 0, 1.7f, 1.7f)))
            .Key(0.42f, ("body", new Shift(0, 0, 0, 1.08f, 0.88f)), ("head", new Shift(2, 4, 8)))
            .Key(0.54f, ("body", new Shift(0, 0, 0, 0.98f, 1.03f)), ("head", new Shift(0, -2, -3)))
            .Key(0.7f);
        rig.Clip("attack", 0.42f)
            .Key(0)
            .Key(
                0.08f, ("head", new Shift(2, 0, 2)), ("barrel", new Shift(4, 0)),
                ("glow", new Shift(0, 0, 0, 1.25f, 1.25f)))
            .Key(
                0.14f, ("body", new Shift(-3, 0, 0, 1.03f, 0.96f)), ("head", new Shift(-7, -1, -7)),
                ("barrel", new Shift(-15, 0)))
            .Key(0.26f, ("head", new Shift(-2, 0, 1)), ("barrel", new Shift(-5, 0)))
            .Key(0.42f)
            .Event(0.09f, Pose.Fires);
    }
}
