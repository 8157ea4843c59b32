namespace Marrowfel;

/// <summary>Loaded; no part of the game reads it.</summary>
public sealed class RoleContent
{
    /// <summary>Pool id.</summary>
    public string ID = "";

    /// <summary>Entries of the pool.</summary>
    public string[] Content = [];

    /// <summary>Quantities, parallel to Content.</summary>
    public int[] Quantity = [];

    /// <summary>Pick weights, parallel to Content.</summary>
    public int[] Weight = [];
}
