using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The drone's window. Subjects: "offer" the player has none, "poor" its level can't be paid, "top" nothing is left to
/// raise, "rise" it has just risen, "seat" the way to it on the main screen, "locked" the same before it is bought.
/// </summary>
public sealed class DronePage : GamePage
{
    public override string[] States => ["offer", "poor", "top", "rise", "seat", "locked"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, Subject);
        game.Need<SceneManager>().Level.Value = game.Need<AssetsManager>().OpeningOf(Feature.Drone);
        game.Need<CasinoExecutor>().Invoke(CasinoExecutor.Msg_RefreshUnlock, []);
        if (Subject == "offer")
            game.Need<PetUnlockExecutor>().Show();
        if (Subject is "offer" or "locked")
            return;
        game.Need<StoreManager>().Reward(EGoodsType.UAV, 1, 1, "", AddData: false);
        var drone = game.Need<RoleDataManager>().GetPetRoleData("1");
        drone.Level = Subject == "top" ? game.Need<AssetsManager>().UpgradeConfigs.Count : 39;
        if (Subject == "seat")
            return;
        game.Need<PetExecutor>().Show();
        for (int i = 0; i < 30; i++)
            stage.Step(1 / 60f);
        if (Subject == "rise")
            ((PetPanel)game.Need<PetExecutor>().GetPanel()!).upgradeBtn.Button.onClick.Invoke();
    }
}
