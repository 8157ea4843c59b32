using Brast;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

/// <summary>Several grants that are shown in one popup and reported together.</summary>
sealed class RewardBatch
{
    readonly Dictionary<EProfitEventType, float> amounts = [];
    readonly List<RewardData> entries = [];

    /// <summary>What the popup lists, in the order of the grants.</summary>
    public IReadOnlyList<RewardData> Entries => entries;

    public void Clear()
    {
        amounts.Clear();
        entries.Clear();
    }

    public void Add(EGoodsType kind, int id, BigNum value)
    {
        entries.Add(RewardData.Of(kind, id, value));
        if (kind == EGoodsType.Coin)
            AddAmount(EProfitEventType.goal, value.ToKilo());
        else if (ReportedAs(kind) is { } type)
            AddAmount(type, value.ToInt());
    }

    public void AddAmount(EProfitEventType type, float amount) =>
        amounts[type] = amounts.GetValueOrDefault(type) + amount;

    /// <summary>The sums as reports hold them, such as {"goal":12.5,"diamond":20}; null when there are none.</summary>
    public string? Summary() => amounts.Count > 0 ? amounts.ToJson() : null;

    static EProfitEventType? ReportedAs(EGoodsType kind) => kind switch
    {
        EGoodsType.Diamond => EProfitEventType.diamond,
        EGoodsType.Ap => EProfitEventType.stamina,
        EGoodsType.Stone => EProfitEventType.stone,
        EGoodsType.Dust => EProfitEventType.dust,
        _ => null,
    };
}
