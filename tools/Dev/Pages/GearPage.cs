using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The gear of the team. Subjects: "poor" nothing can be paid, "top" nothing is left to raise, "new" the first hero
/// alone, "info" more about a piece.
/// </summary>
public sealed class GearPage : GamePage
{
    public override string[] States => ["poor", "top", "new", "info"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, Subject);
        game.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenEq, []);
        stage.Step(0);
        var panel = (EquipPanel)game.Need<EquipExecutor>().GetPanel()!;
        if (Subject == "info")
            panel.rows[0].Details.onClick.Invoke();
    }
}
