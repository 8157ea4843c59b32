using Brast;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

/// <summary>The prize wheel: a free spin a day, then one for each sponsor break, until all prizes are won.</summary>
public sealed class PrizeWheelManager : AbstractSystem
{
    AssetsManager assetsManager = null!;
    CasinoManager casinoManager = null!;
    StoreManager storeManager = null!;
    RewardExecutor rewardExecutor = null!;
    AwardesExecutor awardesExecutor = null!;

    StoreSaveData Record => storeManager.StoreSaveData;

    /// <summary>Today's wheel.</summary>
    public PrizeWheelConfig Wheel =>
        assetsManager.PrizeWheelConfigPair.GetValueOrDefault(Record.PrizeWheelID)
        ?? casinoManager.GetCurrentPrizeWheel();

    /// <summary>Prizes that can still be won today.</summary>
    public int PrizesLeft => Math.Max(0, Wheel.Item_id.Length - Record.PrizeWheelGotList.Count);

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        casinoManager = ThisScope.Need<CasinoManager>();
        storeManager = ThisScope.Need<StoreManager>();
        rewardExecutor = ThisScope.Need<RewardExecutor>();
        awardesExecutor = ThisScope.Need<AwardesExecutor>();
    }

    public bool IsPrizeWon(int place) => Record.PrizeWheelGotList.Contains(place);

    /// <summary>Puts up the wheel of the player's chapter, with all its prizes. The store saves it.</summary>
    public void Open()
    {
        Record.PrizeWheelGotList.Clear();
        Record.PrizeWheelID = casinoManager.GetCurrentPrizeWheel().roll_id;
    }

    /// <summary>
    /// Draws a prize, after a sponsor break unless the spin is free. From then on it is the player's, whatever happens
    /// to the wheel.
    /// </summary>
    /// <param name="begin">Gets the prize's place, and what pays it when the light has come there.</param>
    /// <returns>False when all are won.</returns>
    public bool Spin(Action<int, Action> begin)
    {
        if (PrizesLeft == 0)
            return false;
        if (storeManager.WheelRed())
            DrawPrize(begin);
        else
            storeManager.ShowIncentiveVideo(isWatched =>
            {
                if (isWatched && PrizesLeft > 0)
                    DrawPrize(begin);
            }, EventManager.VL_ad_turntable, profitPair: null);
        return true;
    }

    void DrawPrize(Action<int, Action> begin)
    {
        var wheel = Wheel;
        int place = MathUtils.GetRandomByWeight(
            [.. wheel.Weight.Select((weight, i) => IsPrizeWon(i) ? 0 : Math.Max(1, weight))]);
        Record.PrizeWheelGotList.Add(place);
        Record.PrizeCount++;
        storeManager.SaveData();
        var (kind, item, amount) = (wheel.EGoodsType[place], wheel.Item_id[place], new BigNum(wheel.Number[place]));
        var pay = ThisScope.Need<PendingGrants>().Promise(kind, item, amount, EventManager.VL_turntable);
        begin(place, () =>
        {
            pay();
            var prize = RewardData.Of(kind, item, amount);
            prize.Sign = "wheel";
            rewardExecutor.Show([prize]);
        });
        awardesExecutor.Invoke(AwardesExecutor.MSG_UpdatePagelist, []);
    }
}
