using Brast;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// The prize wheel: a free spin a day, then one for each sponsor break, until all prizes are won.
partial class StoreManager
{
    public PrizeWheelConfig PrizeWheel =>
        assetsManager.PrizeWheelConfigPair.GetValueOrDefault(StoreSaveData.PrizeWheelID)
        ?? casinoManager.GetCurrentPrizeWheel();

    /// <summary>Prizes that can still be won today.</summary>
    public int PrizesLeft => Math.Max(0, PrizeWheel.Item_id.Length - StoreSaveData.PrizeWheelGotList.Count);

    /// <summary>Nothing was won at the prize wheel today.</summary>
    public bool WheelRed() => StoreSaveData.PrizeWheelGotList.Count == 0;

    public bool IsPrizeWon(int place) => StoreSaveData.PrizeWheelGotList.Contains(place);

    /// <summary>
    /// Draws a prize, after a sponsor break unless the spin is free. From then on it is the player's, whatever happens
    /// to the wheel.
    /// </summary>
    /// <param name="begin">Gets the prize's place, and what pays it when the light has come there.</param>
    /// <returns>False when all are won.</returns>
    public bool SpinWheel(Action<int, Action> begin)
    {
        if (PrizesLeft == 0)
            return false;
        if (WheelRed())
            DrawPrize(begin);
        else
            ShowIncentiveVideo(isWatched =>
            {
                if (isWatched && PrizesLeft > 0)
                    DrawPrize(begin);
            }, EventManager.VL_ad_turntable, profitPair: null);
        return true;
    }

    void DrawPrize(Action<int, Action> begin)
    {
        var wheel = PrizeWheel;
        int place = MathUtils.GetRandomByWeight(
            [.. wheel.Weight.Select((weight, i) => IsPrizeWon(i) ? 0 : Math.Max(1, weight))]);
        StoreSaveData.PrizeWheelGotList.Add(place);
        StoreSaveData.PrizeCount++;
        SaveData();
        var (kind, item, number) = (wheel.EGoodsType[place], wheel.Item_id[place], wheel.Number[place]);
        var pay = ThisScope.Need<PendingGrants>()
            .Promise(kind, item, new BigNum(number, 0), EventManager.VL_turntable);
        begin(place, () =>
        {
            pay();
            ClearPair();
            batch.Add(kind, item, new BigNum(number, 0));
            SendPair(notOpen: false, "wheel");
        });
        awardesExecutor.Invoke(AwardesExecutor.MSG_UpdatePagelist, []);
    }
}
