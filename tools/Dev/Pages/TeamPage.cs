using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// Who fights, and where. Subjects: "new" for a player with one hero, "unlock" where fragments suffice for another.
/// </summary>
public sealed class TeamPage : GamePage
{
    public override string[] States => ["new", "unlock"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, Subject);
        if (Subject == "new")
        {
            game.Need<SceneManager>().Level.Value = 2;
            game.Need<TutorialManager>().TutorialSaveData.RoleLevel = false;
        }
        if (Subject == "unlock")
            GiveFragments(game);
        game.Need<ArrangingExecutor>().Show();
    }

    static void GiveFragments(ILifeScope game)
    {
        var store = game.Need<StoreManager>();
        foreach (var hero in game.Need<AssetsManager>().RoleDatas.Skip(7).Take(6))
            store.Reward(EGoodsType.RoleFragment, hero.Pieces_id, 82, "", false);
    }
}
