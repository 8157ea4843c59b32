using Host;
using SkiaSharp;

namespace Art;

/// <summary>One appearance of a picture in a clip: when, and where it is at each share of that time.</summary>
readonly record struct Flight(string Picture, float From, float To, Func<float, Shift> Way);

/// <summary>
/// Builds an effect from small pictures that appear, fly and vanish, each in its own time. All are drawn around the
/// origin, so several copies share one sprite.
/// </summary>
sealed class EffectBuilder(string name, float density = 0.86f)
{
    const float Step = 1 / 30f;
    const float OuterInk = 6;
    const float InnerInk = 3.5f;
    static readonly Shift Hidden = new(0, 0, 0, 0, 0);

    readonly Sheet sheet = new(name);
    readonly Rig rig = new();
    readonly List<Rig.Part> parts = [];
    int skins;

    /// <summary>A picture in front of those before. Copies are called "star 0", "star 1" and so on.</summary>
    /// <param name="shownAt">How much larger than the others it gets.</param>
    public EffectBuilder Picture(string picture, float reach, Action<Pen> draw, int copies = 1, float shownAt = 1)
    {
        Add(picture, copies, Render(picture, reach, draw, shownAt));
        return this;
    }

    /// <summary>Copies that melt into one shape with one outline. The drawing has no outline of its own.</summary>
    public EffectBuilder Cloud(string picture, float reach, Action<Pen> draw, int copies)
    {
        Add(picture, copies, Render($"{picture} ink", reach, pen =>
        {
            pen.Pass = Pass.OuterInk;
            draw(pen);
        }));
        Add(picture, copies, Render(picture, reach, draw));
        return this;
    }

    /// <summary>Names all pictures since the last skin.</summary>
    public EffectBuilder Skin(string skin)
    {
        rig.Skin(skin, parts);
        parts.Clear();
        skins++;
        return this;
    }

    public EffectBuilder Clip(string clip, float length, params Flight[] flights)
    {
        var movement = rig.Clip(clip, length);
        int steps = (int)MathF.Ceiling(length / Step);
        var moves = new (string, Shift)[rig.Bones.Count];
        for (int step = 0; step <= steps; step++)
        {
            float time = step * length / steps;
            for (int i = 0; i < moves.Length; i++)
                moves[i] = (rig.Bones[i].Name, Place(flights, rig.Bones[i].Name, time));
            movement.Key(time, moves);
        }
        return this;
    }

    /// <summary>Something happens in a clip that others answer.</summary>
    public EffectBuilder Event(string clip, float at, string name)
    {
        rig.FindClip(clip)!.Event(at, name);
        return this;
    }

    public Figure Build() => new(name, rig, sheet);

    Sprite Render(string picture, float reach, Action<Pen> draw, float shownAt = 1) => sheet.Add(
        $"{name}/{skins} {picture}", new SKRect(-reach, -reach, reach, reach),
        canvas => draw(new Pen(canvas) { OuterInk = OuterInk, InnerInk = InnerInk }), density * shownAt);

    void Add(string picture, int copies, Sprite sprite)
    {
        for (int i = 0; i < copies; i++)
        {
            string bone = copies == 1 ? picture : $"{picture} {i}";
            if (!rig.TryFind(bone, out _))
                rig.Add(bone, null, 0, 0);
            parts.Add(new Rig.Part(rig.Find(bone), sprite, Ink: false));
        }
    }

    static Shift Place(Flight[] flights, string picture, float time)
    {
        foreach (var flight in flights)
            if (flight.Picture == picture && time >= flight.From && time <= flight.To)
                return flight.Way((time - flight.From) / (flight.To - flight.From));
        return Hidden;
    }
}
