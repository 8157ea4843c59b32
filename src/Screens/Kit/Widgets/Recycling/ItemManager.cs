using Host;

namespace Marrowfel.UI;

/// <summary>The owner of a <see cref="RecycleScrollRect"/>.</summary>
public interface ItemManager
{
    /// <summary>Makes a cell, on which there is an <see cref="IItemEntity"/>.</summary>
    Func<Node> CellTemplate { get; }

    /// <summary>What the cell of an entry needs to show it.</summary>
    object[] GetEntityParams(int index);
}

/// <summary>A cell of a <see cref="RecycleScrollRect"/>.</summary>
public interface IItemEntity
{
    Node CellRect { get; }

    /// <summary>The entry that it shows.</summary>
    ItemData ItemData { get; set; }

    void ItemShow(object[] datas);

    void ItemHide();
}
