namespace Marrowfel;

/// <summary>One stack in the bag.</summary>
public sealed class BagItem
{
    public int id;
    public ItemSort itemSort;
    public int number;
    public EItemQuality Quality;

    /// <summary>Text keys of the name and the description.</summary>
    public string NameDes = "";
    public string Des = "";

    /// <summary>Whether it can be used, and the box that it opens then.</summary>
    public bool user;
    public int boxID;
}
