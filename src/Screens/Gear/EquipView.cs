using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A piece of gear that can be chosen, with its level.</summary>
public sealed class EquipView : Component
{
    public required ItemCell Cell { get; init; }
    public required IButton Button { get; init; }

    public static EquipView In(Node parent, float x, float y, float size)
    {
        var cell = parent.Cell(x, y, size);
        return cell.Node.Add(new EquipView { Cell = cell, Button = cell.Frame.Pressable() });
    }

    public void InitDisplay(EquipDataConfig piece, int level, AssetsManager assets) =>
        Cell.Show(assets.AllEquipQualityPair[piece.quality], assets.GetEquipSprite(piece.Icon), Written.Level(level));
}
