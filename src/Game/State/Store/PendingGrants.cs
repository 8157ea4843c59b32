using Brast;
using Host;
using Utility;

namespace Marrowfel;

/// <summary>
/// Goods that the player has earned and that are still on their way, such as drops in flight or the award of running
/// reels. They have a record of their own: whoever promises them in the call in which the price is taken writes both as
/// one change. What hasn't arrived when the game ends is paid then, and after a crash at the next start.
/// </summary>
public sealed class PendingGrants : AbstractSystem
{
    const string SavePath = "PendingGrantsSaveDataPath";

    StorageSystem storageSystem = null!;
    StoreManager storeManager = null!;
    PendingGrantsSaveData record = new();
    bool isReady;

    /// <summary>What is on its way now.</summary>
    public IReadOnlyList<PendingGrant> Coming => record.Grants;

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        storeManager = ThisScope.Need<StoreManager>();
        record = storageSystem.ReadData<PendingGrantsSaveData>(SavePath) ?? new();
    }

    /// <summary>Goods can be granted from now on, and what the last run left is.</summary>
    public void Ready()
    {
        isReady = true;
        PayAll();
    }

    /// <param name="source">The source as reports name it; null or empty reports nothing.</param>
    /// <returns>To be called on arrival; it pays once, whoever comes first.</returns>
    public Action Promise(EGoodsType kind, int item, BigNum amount, string? source)
    {
        var grant = new PendingGrant { Kind = kind, Item = item, Amount = amount, Source = source };
        Promise(grant);
        return () => Pay(grant);
    }

    /// <summary>Promises goods that may still become more: to be called after each change of their amount.</summary>
    public void Promise(PendingGrant grant)
    {
        if (!record.Grants.Contains(grant))
            record.Grants.Add(grant);
        SaveData();
    }

    /// <summary>Before the game is ready nothing can be paid, so all of it waits for the next start.</summary>
    public void PayAll()
    {
        if (!isReady)
            return;
        foreach (var grant in record.Grants.ToArray())
            Pay(grant);
    }

    /// <summary>Pays what is promised, once. A fault must not keep the other goods from the player.</summary>
    public void Pay(PendingGrant grant)
    {
        if (!record.Grants.Remove(grant))
            return;
        SaveData();
        try
        {
            storeManager.Reward(grant.Kind, grant.Item, grant.Amount, grant.Source, AddData: false);
        }
        catch (Exception error)
        {
            Log.Exception(error, $"{grant.Amount} of the goods {grant.Item} of the kind {grant.Kind} can't be paid");
        }
    }

    void SaveData() => storageSystem.CommitData(SavePath, record);
}
