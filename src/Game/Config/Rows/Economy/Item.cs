namespace Marrowfel;

/// <summary>Any item that can be granted, shown or kept in the bag.</summary>
public sealed class Item
{
    /// <summary>Item id; currencies, boxes, batteries and fragments use the numbers of EDropItemType.</summary>
    public int ItemId;

    /// <summary>
    /// Sprite name: in the slot atlas for sorts Gift, Materials and Box, in the hero atlases for Fragment.
    /// </summary>
    public string Icon = "";

    /// <summary>Frame colour of the icon.</summary>
    public EItemQuality Quality;

    /// <summary>Text keys of the name.</summary>
    public string[] NameDes = [];

    /// <summary>Text keys of the description.</summary>
    public string[] Des = [];

    /// <summary>Item family; decides the atlas of the icon.</summary>
    public ItemSort Sort;

    /// <summary>Item type number.</summary>
    public int Type;
}
