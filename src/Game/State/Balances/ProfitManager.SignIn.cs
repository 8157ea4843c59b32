using Host;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// The daily sign-in: seven days for new players, then thirty, over and over. And what else renews with the day here.
partial class ProfitManager
{
    /// <summary>How the table marks the days for new players.</summary>
    const int FirstCalendar = 1;

    /// <summary>The days of the first calendar, and of those after it.</summary>
    public const int FirstDays = 7;
    public const int MonthDays = 30;

    const string RedMarkPath = "RedMarkSaveDataPath";

    public RedMarkSaveData RedMarkSaveData { get; private set; } = new();

    public void SaveRedMarkData() => storageSystem.CommitData(RedMarkPath, RedMarkSaveData);

    /// <summary>The days of the calendar that applies.</summary>
    public List<SignInConfig> SignInCalendar
    {
        get
        {
            bool isNew = DayOrThirty();
            return assetsManager.SignInConfigs.FindAll(row => row.type == FirstCalendar == isNew);
        }
    }

    /// <summary>How many days of that calendar are claimed. After the thirtieth it begins anew.</summary>
    public int SignInCount
    {
        get
        {
            int day = ProfitSaveData.SignInDay;
            if (DayOrThirty())
                return day;
            return day >= FirstDays + MonthDays && CanSignIn() ? 0 : day - FirstDays;
        }
    }

    /// <summary>Today's reward waits.</summary>
    public bool CanSignIn() => DayStamp.IsOver(ProfitSaveData.SignInDT, TimeSystem.GetLoacalTime());

    /// <summary>The calendar of seven days still applies, to the end of its last day.</summary>
    public bool DayOrThirty() =>
        ProfitSaveData.SignInDay < FirstDays || ProfitSaveData.SignInDay == FirstDays && !CanSignIn();

    /// <summary>Grants today's reward.</summary>
    /// <returns>False when the player has had it.</returns>
    public bool SignIn()
    {
        if (!CanSignIn())
            return false;
        bool isNew = DayOrThirty();
        int claimed = SignInCount;
        var day = SignInCalendar[claimed];
        ProfitSaveData.SignInDT = TimeSystem.GetLoacalTime().Date;
        ProfitSaveData.SignInDay = claimed + 1 + (isNew ? 0 : FirstDays);
        SaveData();
        string source = isNew ? EventManager.VL_sign : EventManager.VL_sign_month;
        string? granted = storeManager.RewardTogether(
            () => storeManager.RewardAll(day.EGoodsType, day.Reward, day.Number, source), "welfare");
        sceneExecutor.Invoke(SceneExecutor.Msg_RefreshdianchiBtn, []);
        awardesExecutor.Invoke(AwardesExecutor.MSG_UpdatePagelist, []);
        eventManager.OnEventVL_Array(EventManager.VL_counting, new()
        {
            [EventManager.VL_target_key] = EventManager.VL_signin,
            [EventManager.VL_target_id] = ProfitSaveData.SignInDay,
            [EventManager.VL_res_list] = granted,
        });
        return true;
    }

    /// <summary>By the machine's clock.</summary>
    void CheckDaily()
    {
        var now = App.Current.Clock.Now;
        if (DayStamp.IsOver(RedMarkSaveData.DailyDT, now))
        {
            RedMarkSaveData.DailyDT = now.Date;
            RedMarkSaveData.Sign = true;
            SaveRedMarkData();
            sceneExecutor.Invoke(SceneExecutor.Msg_RedMarkSign, []);
        }
        if (DayStamp.IsOver(OfflineSaveData.DailyDT, now))
        {
            OfflineSaveData.DailyDT = now.Date;
            OfflineSaveData.Immediately = 0;
            SaveOfflineData();
        }
    }
}
