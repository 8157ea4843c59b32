using Brast;
using Utility;

namespace Marrowfel;

// The one way in which goods reach the player, one by one or as a batch with one popup.
partial class StoreManager
{
    /// <summary>Grants goods of one kind. Where the kind alone names a currency, the id isn't used.</summary>
    /// <param name="res_evt_key">The source as reports name it; null or empty reports nothing.</param>
    /// <param name="AddData">Adds the grant to the open batch.</param>
    public void Reward(EGoodsType eGoodsType, int id, BigNum value, string? res_evt_key, bool AddData) =>
        Unbuilt.Asked(this);

    public void Reward(EGoodsType eGoodsType, int id, long value, string? res_evt_key, bool AddData) =>
        Reward(eGoodsType, id, new BigNum(value, 0), res_evt_key, AddData);

    /// <summary>Grants what one of the goods of the store holds.</summary>
    public void Reward(string id, bool Purchase) => Unbuilt.Asked(this);

    /// <summary>Opens a batch. It must be closed within the same action.</summary>
    public void ClearPair() => Unbuilt.Asked(this);

    /// <summary>Closes the batch and shows what it granted.</summary>
    /// <returns>What the batch granted, as reports hold it; null when there is nothing.</returns>
    public string? SendPair(bool notOpen)
    {
        Unbuilt.Asked(this);
        return null;
    }

    /// <summary>The same with amounts that were granted elsewhere.</summary>
    public string? SendPair(IReadOnlyDictionary<EProfitEventType, float> Profit, bool notOpen) => SendPair(notOpen);

    /// <summary>Closes the batch of a hero draw, which has a popup of its own.</summary>
    public string? SendRolePair(bool notOpen) => SendPair(notOpen);
}
