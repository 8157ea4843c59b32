using Host;

namespace Dev;

/// <summary>
/// A sign for places, sizes and colours: a part of a page that is laid out otherwise has another one, and so has a movement
/// of which all frames are added.
/// </summary>
sealed class Looks
{
    /// <summary>Steps of a value between 0 and 1.</summary>
    const float Fine = 20;

    /// <summary>Whole and half units are common, and must not be where a step begins.</summary>
    const float Offset = 0.37f;

    uint sign = 2166136261;

    public void Add(Node node)
    {
        Add(node.Anchored.X);
        Add(node.Anchored.Y);
        Add(node.Size.X);
        Add(node.Size.Y);
        Add(node.Scale.X * Fine);
        Add(node.Scale.Y * Fine);
        Add(node.Angle);
        Add(node.Alpha * Fine);
        if (node.Graphic is not { } graphic)
            return;
        Mix((uint)graphic.Colour);
        Mix(graphic.Catches ? 1u : 0);
        if (graphic is Puppet puppet)
            Add(puppet.Scale.X * Fine);
    }

    public void AddAll(Node node)
    {
        if (!node.Shown)
            return;
        Add(node);
        foreach (var child in node.Children)
            AddAll(child);
    }

    public override string ToString() => $"#{sign & 0xFFFF:x4}";

    void Add(float value) => Mix((uint)(int)MathF.Floor(value + Offset));

    void Mix(uint value) => sign = (sign ^ value) * 16777619;
}
