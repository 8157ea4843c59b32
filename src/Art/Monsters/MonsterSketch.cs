using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// What the drawings of all monsters share. Places are written for a body of normal proportions;
/// the sketch stretches the body and keeps face, limbs and outlines as they are.
/// </summary>
sealed class MonsterSketch
{
    /// <summary>Monsters are shown a little smaller than they are drawn.</summary>
    const float Density = 0.86f;
    const string Foot = "-20,0! -24,-12 -4,-24 14,-18 16,0!";
    static readonly SKRect Box = new(-240, -340, 240, 70);

    public static readonly Look Skin = new() { Depth = 13, Rim = 7, Gloss = 0.55f, BackLight = 0.45f };

    readonly FigureBuilder figure;

    public MonsterSketch(Monster monster)
    {
        Monster = monster;
        figure = new FigureBuilder(monster.Name, Box, Density);
    }

    public Monster Monster { get; }
    public SKColor Main => Monster.Main;
    public SKColor Accent => Monster.Accent;
    public Rig Rig => figure.Rig;

    /// <summary>Size of things that grow with the body but don't change their proportions.</summary>
    public float Size => MathF.Sqrt(Monster.Wide * Monster.High);

    /// <summary>
    /// The joints that every way of moving needs, and the places where shots leave (muzzle), hits land (middle)
    /// and the life bar floats (top).
    /// </summary>
    /// <param name="neck">Where there is one, it carries the head.</param>
    public MonsterSketch Joints(
        SKPoint face, SKPoint crown, SKPoint nearArm, SKPoint farArm, SKPoint body = default, float feet = 28,
        SKPoint? neck = null)
    {
        Joint("body", null, body);
        if (neck is { } root)
            Joint("neck", "body", root);
        string head = neck == null ? "body" : "neck";
        Joint("crest", head, crown);
        Joint("nearArm", "body", nearArm);
        Joint("farArm", "body", farArm);
        Joint("face", head, face);
        Joint("muzzle", "face", new SKPoint(face.X - 20, face.Y + 28));
        Joint("middle", "body", new SKPoint(0, (face.Y + crown.Y) / 2 + 30));
        Joint("top", null, new SKPoint(0, crown.Y - 46));
        Joint("nearFoot", null, new SKPoint(-feet, 0));
        Joint("farFoot", null, new SKPoint(feet, 0));
        return this;
    }

    /// <summary>A shape that is stretched with the body.</summary>
    public SKPath Shape(PathText points, float handleLength = 0.36f)
    {
        using var shape = Shapes.Smooth(points, handleLength);
        return shape.Scaled(Monster.Wide, Monster.High);
    }

    public SKPath Oval(float x, float y, float radiusX, float radiusY) =>
        Shapes.Oval(x * Monster.Wide, y * Monster.High, radiusX * Size, radiusY * Size);

    public void Group(params ReadOnlySpan<(string Bone, Action<Pen> Draw)> parts) => figure.Group(parts);

    public void Group(string bone, Action<Pen> draw) => figure.Group((bone, draw));

    /// <summary>A group around a joint: drawn from there, in the body's size.</summary>
    public void GroupAt(string joint, Action<Pen> draw, float size = 1)
    {
        var at = Rig.RestPoint(joint);
        figure.Group((joint, pen => pen.At(at.X, at.Y, 0, () => draw(pen), Size * size)));
    }

    /// <summary>Something small with a joint of its own, to be seen only while one of the moods holds.</summary>
    public void Extra(string moods, string joint, float x, float y, Action<Pen> draw)
    {
        Joint(joint, null, new SKPoint(x, y));
        var at = Rig.RestPoint(joint);
        Group(moods, joint, pen => pen.At(at.X, at.Y, 0, () => draw(pen), Size));
    }

    /// <summary>A group to be seen only while one of the moods holds.</summary>
    public void Group(string moods, string bone, Action<Pen> draw) => figure.Group(moods, (bone, draw));

    /// <summary>A point of the drawing, in the body's proportions.</summary>
    public SKPoint Place(float x, float y) => new(x * Monster.Wide, y * Monster.High);

    /// <summary>Horns, ears and the like, half hidden behind the body.</summary>
    public void CrestBehind()
    {
        if (Monster.Crest != Crest.None && !Crests.IsWorn(Monster.Crest))
            GroupAt("crest", pen => Crests.Draw(pen, Monster));
    }

    /// <summary>Hats and what else lies over the body.</summary>
    public void CrestBefore()
    {
        if (Crests.IsWorn(Monster.Crest))
            GroupAt("crest", pen => Crests.Draw(pen, Monster));
    }

    public void Face(float size = 1) => Face(size, (pen, mood) =>
    {
        MonsterFace.DrawEyes(pen, Monster, mood);
        MonsterFace.DrawMouth(pen, Monster.Mouth, mood);
    });

    /// <summary>A face for each mood, drawn around the joint of the face.</summary>
    public void Face(float size, Action<Pen, string> draw)
    {
        var at = Rig.RestPoint("face");
        foreach (string mood in MonsterFace.Moods)
        {
            string moods = mood == MonsterFace.Shut ? $"{mood} {MonsterFace.Fallen}" : mood;
            figure.Group(moods, ("face", pen => pen.At(at.X, at.Y, 0, () => draw(pen, mood), Size * size)));
        }
    }

    public void Feet()
    {
        GroupAt("farFoot", pen => pen.Smooth(Foot, Tone.Shade(Accent, 0.5f), Look.Small));
        GroupAt("nearFoot", pen => pen.Smooth(Foot, Accent, Look.Small));
    }

    /// <summary>A stubby arm behind the body and one with claws in front, reaching for the heroes.</summary>
    public void FarArm() => GroupAt("farArm", pen =>
        pen.Limb(0, 0, 24, 18, 11, 14, Tone.Shade(Main, 0.5f), Look.Small));

    public void NearArm() => GroupAt("nearArm", pen =>
    {
        pen.Limb(0, 0, -26, 10, 12, 15, Main, Look.Small);
        for (int i = 0; i < 3; i++)
        {
            using var claw = Shapes.Smooth("0,0! -15,8! 4,11!");
            using var here = claw.Moved(-39 + i * 5, -1 + i * 9);
            pen.Draw(here, Palette.OffWhite, Look.Small);
        }
    });

    /// <summary>Stripes or spots on the side away from the face.</summary>
    public void Marks(Pen pen, SKPath skin) => pen.Inside(skin, () =>
    {
        var box = skin.Bounds;
        var colour = Tone.Mix(Main, Accent, 0.7f);
        if (Monster.Marks == Art.Marks.Stripes)
            Stripes(pen, box, colour);
        if (Monster.Marks == Art.Marks.Spots)
            Spots(pen, box, colour);
    });

    public Figure Build()
    {
        figure.Skin("default");
        return figure.Build();
    }

    public void Joint(string name, string? parent, SKPoint at) =>
        figure.Bone(name, parent, at.X * Monster.Wide, at.Y * Monster.High);

    static void Stripes(Pen pen, SKRect box, SKColor colour)
    {
        for (int i = 0; i < 3; i++)
        {
            var stripe = Shapes.Smooth("6,-9! -34,0! 6,9!").Moved(box.Right, box.Top + box.Height * (0.24f + i * 0.2f));
            pen.Mark(stripe, colour);
        }
    }

    static void Spots(Pen pen, SKRect box, SKColor colour)
    {
        var places = new[]
        {
            (0.78f, 0.3f, 9f), (0.9f, 0.52f, 12f), (0.66f, 0.14f, 6f), (0.82f, 0.76f, 8f),
        };
        foreach (var (x, y, radius) in places)
            pen.Oval(box.Left + box.Width * x, box.Top + box.Height * y, radius, radius, colour, Look.Mark);
    }
}
