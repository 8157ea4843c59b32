using System.Globalization;
using Brast;
using Marrowfel;

namespace Screens.Tests;

/// <summary>
/// What the player must own and have used by now. Whoever pays, gets or uses something writes it down here as well.
/// </summary>
sealed class StoreBook
{
    readonly SortedDictionary<string, decimal> entries;

    public StoreBook(ILifeScope game) => entries = Read(game);

    /// <summary>Of things that were never seen there are none.</summary>
    public decimal this[string what]
    {
        get => entries.GetValueOrDefault(what);
        set => entries[what] = value;
    }

    /// <summary>Writes down goods as tables name them. A hero whom the player has comes as fragments.</summary>
    public void Gain(ILifeScope game, EGoodsType kind, int id, long number)
    {
        string hero = id.ToString(CultureInfo.InvariantCulture);
        if (kind == EGoodsType.Role && this[$"hero {id}"] == 1)
        {
            var row = game.Need<AssetsManager>().RoleDataPair[hero];
            (kind, id, number) = (EGoodsType.RoleFragment, row.Pieces_id, row.SalvagePieces);
        }
        this[kind switch
        {
            EGoodsType.Diamond => "diamonds",
            EGoodsType.Coin => "coins",
            EGoodsType.Ap => "energy",
            EGoodsType.Key => "keys",
            EGoodsType.Dust => "dust",
            EGoodsType.Stone => "stones",
            EGoodsType.Role => $"hero {id}",
            _ => $"item {id}",
        }] += number;
    }

    public void Gain(ILifeScope game, EGoodsType[] kinds, int[] ids, int[] numbers)
    {
        for (int i = 0; i < kinds.Length; i++)
            Gain(game, kinds[i], ids[i], numbers[i]);
    }

    /// <summary>A new day: money comes, and what is counted by the day begins anew.</summary>
    public void Turn(ILifeScope game)
    {
        this["purse"] = Math.Min(35, this["purse"] + 5);
        foreach (string what in entries.Keys.Where(what => what.StartsWith("today ")).ToArray())
            this[what] = 0;
        // Weeks and months end on days of their own.
        var now = Read(game);
        foreach (string what in entries.Keys.Where(what => what.StartsWith("pack ")).ToArray())
            this[what] = Math.Min(this[what], now.GetValueOrDefault(what));
    }

    public void Compare(ILifeScope game, string last)
    {
        var owned = Read(game);
        var wrong = entries.Keys.Union(owned.Keys).Where(what => this[what] != owned.GetValueOrDefault(what))
            .Select(what => $"{what}: {owned.GetValueOrDefault(what)} instead of {this[what]}").ToList();
        Assert.True(wrong.Count == 0, $"after {last}: {string.Join(", ", wrong)}");
    }

    static SortedDictionary<string, decimal> Read(ILifeScope game)
    {
        var balances = game.Need<ProfitManager>();
        var store = game.Need<StoreManager>().StoreSaveData;
        SortedDictionary<string, decimal> owned = new(StringComparer.Ordinal)
        {
            ["purse"] = game.Need<PracticePurse>().Content,
            ["diamonds"] = balances.DiamondProperty.Value.ToInt(),
            ["coins"] = balances.CoinProperty.Value.ToInt(),
            ["energy"] = balances.ApProperty.Value,
            ["keys"] = balances.KeyProperty.Value,
            ["dust"] = balances.DustProperty.Value.ToInt(),
            ["stones"] = balances.StoneProperty.Value.ToInt(),
            ["breaks"] = store.VideoCount,
            ["purchases"] = store.PurchaseCount,
            ["today sold"] = store.dayItems.Count(offer => offer.Purchase),
            ["today traded"] = store.AlchemyNumber,
            ["today refreshed"] = store.RefreshTimes,
            ["today spun"] = store.PrizeCount,
        };
        foreach (var (goods, count) in store.TOD_Goods)
            owned[$"today {goods}"] = count;
        foreach (var (pack, count) in store.CycleBuyForNumber)
            owned[$"pack {pack}"] = count;
        foreach (string hero in game.Need<SceneManager>().SceneSaveData.RoleUnlock)
            owned[$"hero {hero}"] = 1;
        foreach (var item in game.Need<BagManager>().bagSaveData.BagItems.Values.SelectMany(items => items))
            if (!IsCurrency((EDropItemType)item.id))
                owned[$"item {item.id}"] = item.number;
        return owned;
    }

    /// <summary>The bag counts them too.</summary>
    static bool IsCurrency(EDropItemType item) => item is EDropItemType.Diamond or EDropItemType.Ap or EDropItemType.Key
        or EDropItemType.Dust or EDropItemType.Stone or EDropItemType.Coin;
}
