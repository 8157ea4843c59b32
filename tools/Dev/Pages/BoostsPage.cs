using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The boosts, one of them running. Subject "battle": the battle while it runs.</summary>
public sealed class BoostsPage : GamePage
{
    public override string[] States => ["battle"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        game.Need<StoreManager>().StoreSaveData.VideoCount = 39;
        var boosts = game.Need<AdBuffManager>();
        for (int i = 0; i < 8; i++)
            boosts.AddBuff(1);
        if (Subject != "battle")
        {
            game.Need<AdBuffExecutor>().Show();
            return;
        }
        var battle = game.Need<SceneManager>();
        battle.Level.SetValueWithoutEvent(game.Need<AssetsManager>().OpeningOf(Feature.Boosts));
        game.Need<SceneExecutor>().Invoke(SceneExecutor.MSG_OnBuffChange, []);
    }
}
