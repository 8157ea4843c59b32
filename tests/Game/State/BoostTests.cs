using Marrowfel;

namespace Game.Tests.State;

/// <summary>Boosts that run out, and the level that stays.</summary>
public sealed class BoostTests : PlayedGame
{
    AdBuffManager Boosts => Get<AdBuffManager>();

    [Fact]
    public void A_boost_runs_down_while_the_game_runs_and_grows_with_its_breaks()
    {
        UseSmallRows();
        // The first break earns the time of level 0 and already the strength of level 1.
        Boosts.AddBuff(2);
        Assert.Equal((60, 0.2f), (Boosts.buff2Second.Value, Boosts.atkBuff));
        Play(10);
        Restart();
        UseSmallRows();
        Boosts.UpdateInfo();
        Assert.InRange(Boosts.buff2Second.Value, 48, 55);
        Boosts.AddBuff(2);
        Assert.Equal(120, Boosts.buff2Second.Value);
        Boosts.buff2Second.Value = 2;
        Play(3);
        Assert.Equal((0, 0f, false), (Boosts.buff2Second.Value, Boosts.atkBuff, Boosts.activeAtkBuff));
    }

    [Fact]
    public void A_boost_waits_whenever_none_runs()
    {
        Get<StoreManager>().StoreSaveData.RemoveAdvertising = true;
        Assert.True(Boosts.IsWaiting);
        Boosts.AddBuff(1);
        Assert.False(Boosts.IsWaiting);
        Boosts.buff1Second.Value = 0;
        Assert.True(Boosts.IsWaiting);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 0)]
    [InlineData(6, 1)]
    [InlineData(16, 2)]
    [InlineData(9999, 10)]
    public void The_level_shown_is_the_level_that_counts(int breaks, int level)
    {
        Get<StoreManager>().StoreSaveData.VideoCount = breaks;
        Boosts.AllAdChange(breaks);
        Assert.Equal((level, breaks), Boosts.AllAdLevel());
        Assert.Equal(level / 100f, Boosts.allAtkBuff);
    }

    void UseSmallRows()
    {
        var rows = Get<AssetsManager>().AdBuffs;
        (rows[0].AdvertisingNum, rows[0].Cd, rows[0].AtkBuff) = (0, 1, 0.1f);
        (rows[1].AdvertisingNum, rows[1].Cd, rows[1].AtkBuff) = (9, 2, 0.2f);
    }
}
