using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The album. Subjects: "new" for a player with one hero, "fly" while points are counted, "rewards" the ladder of
/// gifts, "full" the album after the last gift, "rifles" a class of heroes.
/// </summary>
public sealed class AlbumPage : GamePage
{
    public override string[] States => ["new", "rewards", "full", "rifles", "fly"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, Subject);
        var bag = game.Need<BagManager>();
        var heroes = game.Need<AssetsManager>().RoleDatas;
        if (Subject != "new")
        {
            game.Need<StoreManager>().Reward(EGoodsType.RoleFragment, heroes[12].Pieces_id, 82, "", false);
            bag.AllIntegralChange(Subject == "full" ? 100_000 : 56);
            bag.GetIntegralReward(1);
            game.Need<RewardExecutor>().Hide(false, true);
        }
        game.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenRole, []);
        stage.Step(0);
        var panel = (RolePanel)game.Need<RoleExecutor>().GetPanel()!;
        panel.InfoBtn.Button.onClick.Invoke();
        stage.Step(0);
        if (Subject == "fly")
            panel.SubRoleSealPanle.pageList.Node.All<AlbumCard>().First(card => card.jifenBtn.Node.Active)
                .jifenBtn.onClick.Invoke();
        if (Subject == "rifles")
            panel.SubRoleSealPanle.Kinds.Kinds.All[^1].Button.onClick.Invoke();
        if (Subject == "rewards")
            game.Need<SealRewardExecutor>().Show();
    }
}
