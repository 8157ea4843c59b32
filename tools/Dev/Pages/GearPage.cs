using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The gear of the team. Subjects: "poor" nothing can be paid, "top" nothing is left to raise, "new" the first hero
/// alone, "info" more about a piece, "helmet" the same for a hero whose gear waits for the turret.
/// </summary>
public sealed class GearPage : GamePage
{
    public override string[] States => ["poor", "top", "new", "info", "helmet"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, Subject);
        game.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenEq, []);
        stage.Step(0);
        var panel = (EquipPanel)game.Need<EquipExecutor>().GetPanel()!;
        if (Subject == "info")
            panel.rows[0].Details.onClick.Invoke();
        if (Subject == "helmet")
            ShowHeld(game, panel);
    }

    static void ShowHeld(ILifeScope game, EquipPanel panel)
    {
        int limit = game.Need<FortManager>().fortSaveData.fortForLevel;
        var gear = game.Need<RoleDataManager>().GetRoleData(GrownPlayer.Team[2]).EquipLevel;
        foreach (var slot in gear.Keys.ToArray())
            gear[slot] = limit;
        panel.heroes[2].Button.onClick.Invoke();
        panel.rows[1].Details.onClick.Invoke();
    }
}
