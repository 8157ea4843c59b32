using Marrowfel;

namespace Game.Tests.State;

public sealed class CasinoTests : PlayedGame
{
    const string Busy = "360001";

    readonly AssetsManager tables;
    readonly CasinoManager casino;

    public CasinoTests()
    {
        tables = Get<AssetsManager>();
        casino = Get<CasinoManager>();
    }

    [Fact]
    public void A_new_player_gets_the_scripted_awards_and_then_those_of_the_pool()
    {
        string[] script = [.. tables.guideConfigs.Values.Where(row => row.Type == 1).Select(row => row.Result)];
        Assert.Equal(script, script.Select(_ => casino.CasinoNext(Busy, 0)));

        var pool = casino.GetCasinoPoolData();
        AssertDrawnByWeight(pool.ContentId, pool.Weight, () => casino.CasinoNext(Busy, 0));

        tables.ApointConfigs[Busy].Weight = [0, 5000];
        int[] busyWeights = [.. pool.Weight];
        busyWeights[Array.IndexOf(pool.ContentId, Busy)] = 5000;
        AssertDrawnByWeight(pool.ContentId, busyWeights, () => casino.CasinoNext(Busy, 1));
    }

    [Fact]
    public void Legend_spins_draw_from_their_own_pool_and_count()
    {
        var sent = Get<EventManager>().EventSaveData.attributionUnique;
        for (int i = 0; i < 9; i++)
            casino.LegendCasinoNext();
        Assert.DoesNotContain(EventManager.Attribution_Slot_10times, sent);
        casino.CasinoNext(Busy, 0);
        Assert.Contains(EventManager.Attribution_Slot_10times, sent);
        Assert.Equal((10, 1, 9), (
            casino.CasinoSaveData.AllCount, casino.CasinoSaveData.NormalCount, casino.CasinoSaveData.VipCount));

        var pool = casino.GetLegendPoolData();
        AssertDrawnByWeight(pool.ContentId, pool.Weight, casino.LegendCasinoNext);
    }

    /// <summary>No award may come more or less often than chance allows once in many thousand runs.</summary>
    static void AssertDrawnByWeight(string[] ids, int[] weights, Func<string> draw)
    {
        const int draws = 5000;
        var counts = Enumerable.Range(0, draws).Select(_ => draw()).CountBy(id => id).ToDictionary();
        for (int i = 0; i < ids.Length; i++)
        {
            double expected = (double)draws * weights[i] / weights.Sum();
            double tolerance = 4.5 * Math.Sqrt(expected) + 3;
            Assert.InRange(counts.GetValueOrDefault(ids[i]), expected - tolerance, expected + tolerance);
        }
    }
}
