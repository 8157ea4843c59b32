using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// Boxes by the piece and costumes. Subjects: "poor" nothing can be paid, "owned" one costume is, and another was tried
/// on.
/// </summary>
public sealed class SpecialsPage : GamePage
{
    public override string[] States => ["poor", "owned"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        bool isPoor = Subject == "poor";
        game.Need<ProfitManager>().KeyProperty.Value = isPoor ? 0 : 27;
        if (isPoor)
            game.Need<ProfitManager>().DiamondProperty.Value = new(9);
        if (Subject == "owned")
        {
            game.Need<StoreManager>().StoreSaveData.CostumeList.Add("skin_mechanical_1");
            game.Need<StoreManager>().TOD_Goods("skin_demon_1", 1);
        }
        game.Need<SpecialsExecutor>().Show();
        stage.Step(0);
        if (isPoor)
            ((SpecialsPanel)game.Need<SpecialsExecutor>().GetPanel()!).options[1].prices[0].Button.onClick.Invoke();
    }
}
