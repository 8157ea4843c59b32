using Marrowfel;
using Marrowfel.UI;

namespace Screens.Tests;

/// <summary>A player who looks at the welfare hub every day, and presses everything twice.</summary>
public sealed class WelfareTests : PlayedGame
{
    const int Days = 70;

    ProfitManager Balances => Get<ProfitManager>();
    StoreManager Store => Get<StoreManager>();
    AwardesPanel Hub => (AwardesPanel)Get<AwardesExecutor>().GetPanel()!;

    [Fact]
    public void Each_day_brings_the_next_gift_of_the_calendar_once()
    {
        var rows = Get<AssetsManager>().SignInConfigs;
        var gifts = rows.Concat(rows.Skip(7)).Concat(rows.Skip(7)).ToArray();
        Open(AwardesPanelType.signin);
        for (int day = 0; day < Days; day++)
        {
            Assert.Equal(gifts[day].Reward, SignIn());
            Assert.Null(SignIn());
            if (day % 10 == 6)
                TurnClockBack();
            if (day % 10 == 8)
                Travel(day % 20 == 8 ? null : "Pacific/Honolulu");
            GoOn(day);
        }
    }

    /// <summary>The hub stays open over midnight, or the game is started anew; now and then days are missed.</summary>
    void GoOn(int day)
    {
        Clock.Time = Clock.Time.AddDays(day % 9 == 0 ? 4 : 1);
        if (day % 6 == 0)
            Reopen();
        else
            Play(6);
        Assert.True(Hub.keys[0].Mark.Active);
    }

    /// <summary>A day that was paid comes again.</summary>
    void TurnClockBack()
    {
        Clock.Time = Clock.Time.AddDays(-2);
        Reopen();
        Assert.Null(SignIn());
        Clock.Time = Clock.Time.AddDays(2);
        Reopen();
        Assert.Null(SignIn());
    }

    /// <summary>The same moment in another time zone, or at home again.</summary>
    void Travel(string? zone)
    {
        var now = Clock.UtcNow;
        Environment.SetEnvironmentVariable("TZ", zone);
        TimeZoneInfo.ClearCachedData();
        Clock.Time = now.ToLocalTime();
        Play(6);
        Assert.Null(SignIn());
    }

    void Reopen()
    {
        Restart();
        Open(AwardesPanelType.signin);
    }

    void Open(AwardesPanelType page)
    {
        HoldBattle();
        // Whoever was away is shown his loot first.
        Get<OfflineExecutor>().Hide(destroy: false, hard: true);
        Get<AwardesExecutor>().Show(page);
        Play(1);
    }

    /// <summary>What the button brings; null when it brings nothing.</summary>
    int[]? SignIn()
    {
        int before = Balances.ProfitSaveData.SignInDay;
        Store.ClearPair();
        Hub.Node.All<SubSigninPanle>().Single().okBtn.onClick.Invoke();
        int[] gift = [.. Store.rewardDatas.Select(entry => entry.id)];
        Assert.Equal(gift.Length > 0, Balances.ProfitSaveData.SignInDay != before);
        return gift.Length > 0 ? gift : null;
    }
}
