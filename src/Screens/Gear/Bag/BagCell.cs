using Brast.UI;
using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>A stack in the bag, or an empty place.</summary>
public sealed class BagCell : Component
{
    public const float Size = 128;

    public required ItemCell Cell { get; init; }
    public required IButton Button { get; init; }
    public required Node Vacancy { get; init; }

    public static Node Template()
    {
        var node = new Node("thing") { SizeDelta = new(Size) };
        var vacancy = node.Well(0, 0, Size, Size).Node;
        var cell = node.Cell(0, 0, Size - 8);
        var button = cell.Frame.Pressable();
        node.Add(new BagCell { Cell = cell, Button = button, Vacancy = vacancy });
        return node;
    }

    public void Show(BagItem? item, bool isChosen, AssetsManager assets)
    {
        Vacancy.Active = item == null;
        Cell.Node.Active = item != null;
        if (item == null)
            return;
        Cell.Show(assets.Look(item.id, $"{new BigNum(item.number)}"));
        Cell.Chosen.Active = isChosen;
    }
}
