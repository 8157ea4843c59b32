using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A piece of gear: what it is, what the hero gains, its level, and the button that raises it.</summary>
public sealed class EquipRow : Component
{
    const float Height = 116;

    public required ItemCell Cell { get; init; }

    /// <summary>On the cell; it tells more about the piece.</summary>
    public required IButton Details { get; init; }

    public required Label Name { get; init; }
    public required Label Gain { get; init; }
    public required Label Level { get; init; }
    public required LevelButton LevelUp { get; init; }

    public static EquipRow In(Node parent, float x, float y, float width)
    {
        var row = parent.Card(x, y, width, Height).Node;
        float left = -width / 2;
        var cell = row.Cell(left + 62, 2, 96);
        var level = row.Picture("capsule/sand", 158, 2, 128, 50).Node;
        return row.Add(new EquipRow
        {
            Cell = cell,
            Details = cell.Frame.Pressable(),
            Name = row.Heading(left + 346, 24, 420, 27),
            Gain = row.Text(left + 346, -24, 420, 22),
            Level = level.Heading(0, 0, 108, 25, side: Side.Middle),
            LevelUp = LevelButton.In(row, width / 2 - 142, 2, 260, 98, "stone", "stone"),
        });
    }

    public void Show(EquipDataConfig piece, AssetsManager assets, EEquipAttributeType attribute, int gain)
    {
        Cell.Show(assets.AllEquipQualityPair[piece.quality], assets.GetEquipSprite(piece.Icon), "");
        Name.Text = I18n.GetText(piece.NameKey);
        Gain.Text = $"{AttributeText.Name(attribute)} <color=#23963A>{AttributeText.Gain(attribute, gain)}</color>";
    }

    public void ShowLevel(EquipPlan plan, EEquipType slot)
    {
        Level.Text = Written.Level(plan.Level(slot));
        LevelUp.Show(plan, slot);
    }
}
