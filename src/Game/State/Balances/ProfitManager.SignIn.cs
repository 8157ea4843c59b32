using Host;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// The daily sign-in: seven days for new players, then thirty, over and over. And what else renews with the day here.
partial class ProfitManager
{
    const int FirstDays = 7;
    const int MonthDays = 30;
    const string RedMarkPath = "RedMarkSaveDataPath";

    public RedMarkSaveData RedMarkSaveData { get; private set; } = new();

    public void SaveRedMarkData() => storageSystem.CommitData(RedMarkPath, RedMarkSaveData);

    /// <summary>Today's reward waits. Once the thirty days are over, this begins them anew.</summary>
    public bool CanSignIn()
    {
        if (!DayStamp.IsOver(ProfitSaveData.SignInDT, TimeSystem.GetLoacalTime()))
            return false;
        if (ProfitSaveData.SignInDay >= FirstDays + MonthDays)
        {
            ProfitSaveData.SignInDay = FirstDays;
            SaveData();
        }
        return true;
    }

    /// <summary>The calendar of seven days still applies, to the end of its last day.</summary>
    public bool DayOrThirty() =>
        ProfitSaveData.SignInDay < FirstDays
        || ProfitSaveData.SignInDay == FirstDays
        && (ProfitSaveData.SignInDT == null || !DayStamp.IsOver(ProfitSaveData.SignInDT, TimeSystem.GetLoacalTime()));

    /// <summary>Today's reward was granted.</summary>
    public void SignIn()
    {
        ProfitSaveData.SignInDT = TimeSystem.GetLoacalTime().Date;
        ProfitSaveData.SignInDay++;
        SaveData();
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
