using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>Tells how strong a monster is before the fight begins.</summary>
public sealed class EnemyLvGuide : Component
{
    // Nearer than this, two tags look like one heap.
    const float Width = 130;
    const float Height = 45;

    public required Label lvText { get; init; }

    public void SetValue(int value) => lvText.Say(() => Written.Level(value));

    /// <summary>Whether it stands in front of another one that couldn't be read there.</summary>
    public bool Covers(EnemyLvGuide other)
    {
        var way = other.Node.Position - Node.Position;
        bool isBehind = way.Y > 0 || way.Y == 0 && way.X > 0;
        return Node.Active && isBehind && way.Y < Height && MathF.Abs(way.X) < Width;
    }
}
