using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The boosts, one of them running. Subjects: "all" of them run, each on a level of its own; "battle" the battle while
/// one runs.
/// </summary>
public sealed class BoostsPage : GamePage
{
    public override string[] States => ["all", "battle"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        game.Need<StoreManager>().StoreSaveData.VideoCount = 39;
        var boosts = game.Need<AdBuffManager>();
        for (int i = 0; i < 8; i++)
            boosts.AddBuff(1);
        if (Subject == "all")
            RunAll(game.Need<AssetsManager>(), boosts);
        if (Subject != "battle")
        {
            game.Need<AdBuffExecutor>().Show();
            stage.Step(0);
            ((AdBuffPanel)game.Need<AdBuffExecutor>().GetPanel()!).tips.onClick.Invoke();
            return;
        }
        var battle = game.Need<SceneManager>();
        battle.Level.SetValueWithoutEvent(game.Need<AssetsManager>().OpeningOf(Feature.Boosts));
        game.Need<SceneExecutor>().Invoke(SceneExecutor.MSG_OnBuffChange, []);
    }

    /// <summary>Attack and health are raised alike; here they differ, so that one can't pass for the other.</summary>
    static void RunAll(AssetsManager assets, AdBuffManager boosts)
    {
        foreach (var row in assets.AdBuffs)
            row.HpBuff += 0.005f;
        foreach (var row in assets.AdLevels)
            row.Hp += 0.005f;
        boosts.AddBuff(2);
        for (int i = 0; i < 20; i++)
            boosts.AddBuff(3);
    }
}
