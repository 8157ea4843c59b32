namespace Marrowfel;

/// <summary>How often the reels have turned, and how the player likes them.</summary>
public sealed class CasinoSaveData
{
    /// <summary>Spins of all kinds, ever.</summary>
    public int AllCount;

    /// <summary>Normal spins, ever. A new player's first ones follow a script by this number.</summary>
    public int NormalCount;

    /// <summary>How many awards a normal spin brings at once, as the player has chosen.</summary>
    public int Rate = 1;

    /// <summary>Legend spins since the legend reels last opened.</summary>
    public int VipCount;

    /// <summary>A setting of the player.</summary>
    public bool EquipAttributeRepeat = true;

    /// <summary>The attribution service was told that the player spins.</summary>
    public bool Attribution;
}
