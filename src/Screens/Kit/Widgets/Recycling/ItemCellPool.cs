using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>Idle cells of one template, kept under a node of their own.</summary>
public sealed class ItemCellPool(Func<Node> template, Node parent)
{
    readonly OrvaneObjPool<IItemEntity> cells = new(() =>
    {
        var cell = template();
        cell.LetDragsPass();
        return cell;
    });

    public void Preload(int count) => cells.Preload(count, parent);

    public IItemEntity PopOne() => cells.PopOne();

    /// <summary>Takes a cell back that is hidden already.</summary>
    public void PushOne(IItemEntity option)
    {
        option.CellRect.Under(parent);
        cells.PushOne(option);
    }

    public void Dispose() => cells.Dispose();
}
