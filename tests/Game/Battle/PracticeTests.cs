using Marrowfel;

namespace Game.Tests.Battle;

public sealed class PracticeTests : PlayedGame
{
    const int StageOfBoss = 90;

    [Fact]
    public void A_dummy_in_the_place_of_a_boss_drops_no_more_than_the_others()
    {
        var battle = Get<SceneManager>();
        var balances = Get<ProfitManager>();
        battle.SceneSaveData.reopen = true;
        battle.IngameCMDChangeLevel(StageOfBoss);
        Run.PlayUntil(() => battle.SceneState.Value == ESceneState.Fighting);
        var (coins, diamonds) = (balances.CoinProperty.Value, balances.DiamondProperty.Value);

        Fell(SceneManager.TeamMonster);
        Get<PendingGrants>().PayAll();

        Assert.True(balances.CoinProperty.Value > coins);
        Assert.Equal(diamonds, balances.DiamondProperty.Value);
    }
}
