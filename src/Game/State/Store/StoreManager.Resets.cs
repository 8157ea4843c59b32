using Brast;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// What renews with the day, the week and the month, by the trusted clock.
partial class StoreManager
{
    /// <summary>Renews what is due. Nothing happens when nothing is.</summary>
    public void CheckDaily()
    {
        var now = TimeSystem.GetLoacalTime();
        bool isChanged = false;
        if (DayStamp.IsOver(StoreSaveData.DailyDT, now))
        {
            StoreSaveData.DailyDT = now.Date;
            BeginDay();
            isChanged = true;
        }
        if (IsWeekOver(now))
        {
            StoreSaveData.WeekDT = DayStamp.NextMonday(now);
            RenewGiftPacks(CycleBuyType.Week);
            isChanged = true;
        }
        if (IsMonthOver(now))
        {
            StoreSaveData.MonthDT = now.Date;
            RenewGiftPacks(CycleBuyType.Month);
            isChanged = true;
        }
        isChanged |= EndCard(PrivilegeType.Week, now);
        isChanged |= EndCard(PrivilegeType.Month, now);
        if (!isChanged)
            return;
        SaveData();
        sceneExecutor.Invoke(SceneExecutor.MSG_LotteryRedMask, []);
        ThisScope.Need<WeeklyExecutor>().Invoke(WeeklyExecutor.Msg_RefreshView, []);
    }

    /// <summary>Another version of the game may have sold other things.</summary>
    void MendRecord()
    {
        var record = StoreSaveData;
        record.dayItems.DropUnknown(offer => assetsManager.ItemPair.ContainsKey(offer.SaleGoods), "offers of the day");
        foreach (var shown in record.StoreShowList.Values)
            shown.DropUnknown(assetsManager.AllGoodsConfigPair.ContainsKey, "goods");
        List<int> offers = [.. record.PromotionPair.Keys];
        offers.DropUnknown(assetsManager.PromotionConfigPair.ContainsKey, "offers");
        foreach (int id in record.PromotionPair.Keys.Except(offers).ToArray())
            record.PromotionPair.Remove(id);
        record.vip = record.vip.Within(0, assetsManager.VipPair.Keys.Max(), "the rank");
        int prizes = prizeWheelManager.Wheel.Item_id.Length;
        record.PrizeWheelGotList.DropUnknown(place => place >= 0 && place < prizes, "prizes of the wheel");
    }

    void BeginDay()
    {
        StoreSaveData.TOD_Goods.Clear();
        StoreSaveData.StoreShowList.Clear();
        StoreSaveData.AlchemyNumber = 0;
        StoreSaveData.RefreshTimes = 0;
        StoreSaveData.FreeLottery = true;
        StoreSaveData.AdLottery = true;
        StoreSaveData.OpenDay = true;
        UpdateDayItem(init: true);
        prizeWheelManager.Open();
        StoreSaveData.PrizeWheelBuyed = false;
        StoreSaveData.PrizeCount = 0;
        foreach (var card in StoreSaveData.Privilege.Values)
            card.get = false;
        RenewGiftPacks(CycleBuyType.Day);
    }

    void RenewGiftPacks(CycleBuyType period)
    {
        foreach (var pack in assetsManager.CycleBuyPair.GetValueOrDefault(period, []))
            StoreSaveData.CycleBuyForNumber.Remove(pack.Id);
    }

    bool IsWeekOver(DateTime now) =>
        StoreSaveData.WeekDT is not { } next || now >= next || DayStamp.IsWrong(next, now);

    bool IsMonthOver(DateTime now) =>
        StoreSaveData.MonthDT is not { } last
        || (now.Year, now.Month).CompareTo((last.DateTime.Year, last.DateTime.Month)) > 0
        || DayStamp.IsWrong(last, now);

    bool EndCard(PrivilegeType type, DateTime now) =>
        LengthOf(type) is { } days
        && StoreSaveData.Privilege.TryGetValue(type, out var card)
        && now - card.dateTimeEx >= TimeSpan.FromDays(days)
        && StoreSaveData.Privilege.Remove(type);
}
