using Brast;
using Brast.UI;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// The balances. None of them falls below zero.
partial class ProfitManager
{
    /// <summary>Seconds after which a new number of keys is shown, though no panel has let them fly in.</summary>
    const float KeyPatience = 2;

    readonly RollingBalance coins;
    readonly RollingBalance diamonds;
    readonly RollingBalance stones;
    readonly RollingBalance dust;

    float keyTimer;

    public ProfitManager()
    {
        coins = new RollingBalance(CoinProperty);
        diamonds = new RollingBalance(DiamondProperty);
        stones = new RollingBalance(StoneProperty);
        dust = new RollingBalance(DustProperty);
    }

    public BindableProperty<BigNum> CoinProperty { get; } = new(BigNum.Zero, NotNegative);
    public BindableProperty<BigNum> DiamondProperty { get; } = new(BigNum.Zero, NotNegative);
    public BindableProperty<BigNum> StoneProperty { get; } = new(BigNum.Zero, NotNegative);
    public BindableProperty<BigNum> DustProperty { get; } = new(BigNum.Zero, NotNegative);

    /// <summary>Stamina, which the slot machine costs.</summary>
    public BindableProperty<int> ApProperty { get; } = new(0, NotNegative);
    public BindableProperty<int> KeyProperty { get; } = new(0, NotNegative);

    /// <summary>What the slot machine's spins have filled of the next legend point, and these points.</summary>
    public BindableProperty<int> BadgeProperty { get; } = new(0, NotNegative);
    public BindableProperty<int> PointProperty { get; } = new(0, NotNegative);

    // What is shown of a balance: it rolls towards the new value. Panels that let keys fly in count those themselves.
    public BindableProperty<BigNum> CoinTransitionProperty => coins.Shown;
    public BindableProperty<BigNum> DiamondTransitionProperty => diamonds.Shown;
    public BindableProperty<BigNum> StoneTransitionProperty => stones.Shown;
    public BindableProperty<BigNum> DustTransitionProperty => dust.Shown;
    public BindableProperty<int> KeyTransitionProperty { get; } = new(0);

    public bool HasDiamonds(long price) => DiamondProperty.Value >= new BigNum(price, 0);

    /// <summary>Takes a price.</summary>
    /// <returns>False when the player has too few.</returns>
    public bool TakeDiamonds(long price)
    {
        if (!HasDiamonds(price))
            return false;
        DiamondProperty.Value -= new BigNum(price, 0);
        return true;
    }

    /// <summary>Takes a price and reports what it was paid for.</summary>
    /// <returns>False when the player has too few.</returns>
    public bool TakeDiamonds(long price, string reason)
    {
        if (!TakeDiamonds(price))
            return false;
        eventManager.ReportUse(EventManager.VL_diamond, reason, price);
        return true;
    }

    static BigNum NotNegative(BigNum value) => value.TempValue < 0 ? BigNum.Zero : value;

    static int NotNegative(int value) => Math.Max(0, value);

    void LoadBalances()
    {
        Load(BadgeProperty, ProfitSaveData.Badge, BadgeChanged);
        Load(PointProperty, ProfitSaveData.Point, PointValueChanged);
        Load(KeyProperty, ProfitSaveData.key, KeyValueChanged);
        Load(CoinProperty, ProfitSaveData.Coin, CoinValueChanged);
        Load(ApProperty, ProfitSaveData.Ap, ApValueChanged);
        Load(DiamondProperty, ProfitSaveData.Diamond, DiamondValueChanged);
        Load(StoneProperty, ProfitSaveData.Stone, StoneValueChanged);
        Load(DustProperty, ProfitSaveData.Dust, DustValueChanged);
        KeyTransitionProperty.SetValueWithoutEvent(KeyProperty);
        foreach (var balance in new[] { coins, diamonds, stones, dust })
            balance.Finish();
    }

    static void Load<T>(BindableProperty<T> property, T value, Action<T> changed)
    {
        property.SetValueWithoutEvent(value);
        property.Register(changed);
    }

    void RollBalances(float deltaTime)
    {
        coins.Update(deltaTime);
        diamonds.Update(deltaTime);
        stones.Update(deltaTime);
        dust.Update(deltaTime);
        keyTimer = KeyTransitionProperty.Value == KeyProperty.Value ? 0 : keyTimer + deltaTime;
        if (keyTimer >= KeyPatience)
            KeyTransitionProperty.Value = KeyProperty.Value;
    }

    // The heroes' red marks follow coins, stones and dust by themselves.

    void CoinValueChanged(BigNum value) =>
        Keep(ref ProfitSaveData.Coin, value, coins, resourceExecutor.ShowCoinGain);

    void DiamondValueChanged(BigNum value)
    {
        Keep(ref ProfitSaveData.Diamond, value, diamonds, resourceExecutor.ShowDiamondGain);
        bagManager.SetBagData((int)EDropItemType.Diamond, value.ToInt());
        eventManager.OnEventVLSetUserProperty(EventManager.VL_current_diamond, value.ToDouble());
    }

    void StoneValueChanged(BigNum value)
    {
        Keep(ref ProfitSaveData.Stone, value, stones, guideExecutor.ShowStoneGain);
        bagManager.SetBagData((int)EDropItemType.Stone, value.ToInt());
        eventManager.OnEventVLSetUserProperty(EventManager.VL_current_stone, value.ToInt());
    }

    void DustValueChanged(BigNum value)
    {
        Keep(ref ProfitSaveData.Dust, value, dust, guideExecutor.ShowDustGain);
        bagManager.SetBagData((int)EDropItemType.Dust, value.ToInt());
        eventManager.OnEventVLSetUserProperty(EventManager.VL_current_dust, value.ToInt());
    }

    void Keep(ref BigNum stored, BigNum value, RollingBalance balance, Action<BigNum> showGain)
    {
        var gain = value - stored;
        stored = value;
        balance.Restart();
        SaveData();
        if (gain.TempValue > 0)
            showGain(gain);
    }

    void ApValueChanged(int value)
    {
        ProfitSaveData.Ap = value;
        ProfitSaveData.ApMarkDT = null;
        SaveData();
        bagManager.SetBagData((int)EDropItemType.Ap, value);
    }

    void KeyValueChanged(int value)
    {
        ProfitSaveData.key = value;
        SaveData();
        bagManager.SetBagData((int)EDropItemType.Key, value);
        sceneExecutor.Invoke(SceneExecutor.MSG_LotteryRedMask, []);
    }

    void BadgeChanged(int value)
    {
        ProfitSaveData.Badge = value;
        SaveData();
    }

    void PointValueChanged(int value)
    {
        ProfitSaveData.Point = value;
        SaveData();
    }
}
