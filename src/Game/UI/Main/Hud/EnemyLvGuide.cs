using Host;

namespace Marrowfel.UI;

/// <summary>Tells how strong a monster is before the fight begins.</summary>
public sealed class EnemyLvGuide : Component
{
    public required Label lvText { get; init; }

    public static Node Template()
    {
        var node = new Node("level") { SizeDelta = new(110, 34) };
        return node.Add(new EnemyLvGuide { lvText = node.Title(0, 0, 110, 22) }).Node;
    }

    public void SetValue(int value) => lvText.Text = $"Lv.{value}";
}
