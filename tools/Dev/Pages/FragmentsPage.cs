using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// Wildcards become fragments of a hero who lacks them. Subjects: "none" without wildcards, "choice" from the bag,
/// where the player chooses the hero.
/// </summary>
public sealed class FragmentsPage : GamePage
{
    public override string[] States => ["none", "choice"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        var bag = game.Need<BagManager>();
        const int Wildcards = (int)EDropItemType.AllOrangeFragment;
        game.Need<RoleDataManager>().GetRoleData("6600003").fragment = 12;
        if (Subject != "none")
            bag.SetBagData(Wildcards, 50);
        if (Subject == "choice")
            Choose(game, stage, bag.GetBagItem(Wildcards));
        else
            game.Need<RoleTipsExecutor>().Show("6600003");
    }

    /// <summary>Two for the third hero.</summary>
    static void Choose(ILifeScope game, Stage stage, BagItem wildcards)
    {
        game.Need<RoleExchangeExecutor>().Show(wildcards);
        stage.Step(0);
        var panel = (RoleExchangePanel)game.Need<RoleExchangeExecutor>().GetPanel()!;
        panel.pageList.Node.All<BagCell>()[2].Button.onClick.Invoke();
        panel.picker.addBtn.onClick.Invoke();
    }
}
