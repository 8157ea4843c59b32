using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>The turret's level limit breaks. Subject "ask": the question before it.</summary>
public sealed class LimitPage : GamePage
{
    public override string[] States => ["ask"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        game.Need<FortManager>().fortSaveData.fortForLevel = 15;
        game.Need<ProfitManager>().DustProperty.Value = new BigNum(900);
        game.Need<LimitBreakExecutor>().Show(true, 0);
        stage.Play(0.5f);
        if (Subject != "ask")
            ((LimitBreakPanel)game.Need<LimitBreakExecutor>().GetPanel()!).okBtn.onClick.Invoke();
    }
}
