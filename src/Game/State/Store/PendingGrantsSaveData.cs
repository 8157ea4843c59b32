using Utility;

namespace Marrowfel;

/// <summary>Goods that are the player's and haven't been added to a balance yet.</summary>
public sealed class PendingGrantsSaveData
{
    public List<PendingGrant> Grants = [];
}

/// <summary>Goods of one kind, as they will be granted.</summary>
public sealed class PendingGrant
{
    public EGoodsType Kind;
    public int Item;
    public BigNum Amount;

    /// <summary>As reports name it.</summary>
    public string? Source;
}
