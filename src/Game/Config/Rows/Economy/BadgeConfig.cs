namespace Marrowfel;

/// <summary>Loaded; no part of the game reads it.</summary>
public sealed class BadgeConfig
{
    /// <summary>Badge id.</summary>
    public string ID = "";

    /// <summary>Item ids of the badge.</summary>
    public string[] Badge_Item_id = [];

    /// <summary>Count.</summary>
    public int Num;
}
