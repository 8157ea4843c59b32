using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using OrvaneSDK.Internationalization;
using Utility;

namespace Dev.Pages;

/// <summary>
/// After a lost fight, with the step that helps. Subjects: "levels" of the turret, "hero" those of a hero, "gear",
/// "battery", "boxes", "rematch", "none", "far" from beating the boss, "wave" without a boss, "tower" in that dungeon,
/// or "fight" from the last blow on.
/// </summary>
public sealed class DefeatPage : GamePage
{
    const int LaterStage = 90;

    public override string[] States =>
        ["levels", "hero", "gear", "battery", "boxes", "rematch", "none", "far", "wave", "tower", "fight"];

    internal override bool CanRepeat => false;

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        var battle = game.Need<SceneManager>();
        game.Need<FortManager>().fortSaveData.InitOpen = true;
        battle.IngameCMDChangeLevel(Subject == "wave" ? LaterStage - 2 : LaterStage);
        StepUntil(stage, () => battle.SceneState.Value == ESceneState.Fighting);
        if (Subject is "" or "levels" or "fight")
            game.Need<ProfitManager>().CoinProperty.Value = new BigNum(4000);
        if (Subject == "hero")
        {
            game.Need<FortManager>().AddFortLevel(4);
            game.Need<ProfitManager>().CoinProperty.Value = new BigNum(900);
        }
        if (Subject == "gear")
        {
            game.Need<FortManager>().AddFortLevel(1);
            game.Need<ProfitManager>().StoneProperty.Value = new BigNum(90);
        }
        if (Subject == "boxes")
            game.Need<BagManager>().SetBagData((int)EDropItemType.WoodBox, 8);
        if (Subject == "battery")
            game.Need<BagManager>().SetBagData((int)EDropItemType.OneBattery, 1);
        if (Subject == "rematch")
            battle.SceneSaveData.RoleHp[battle.Team.First()] = 0.5f;
        if (Subject == "tower")
        {
            game.Need<LoseExecutor>().Show(
                I18n.GetText("Dungeon_title_fail"), I18n.GetFormattedText("Dungeon_des_fail", 24));
            return;
        }
        foreach (var unit in battle.HeroUnits.Values.ToList())
            if (unit.TeamID == SceneManager.TeamPlayer)
                unit.ForceDie();
            else if (unit.BossFlag)
                unit.HP.Value = unit.HPMax * (Subject == "far" ? 0.64f : 0.12f);
        if (Subject != "fight")
            StepUntil(stage, () => game.Need<LoseExecutor>().GetPanel() != null);
    }
}
