using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>The turret's level limit breaks. Subjects: "ask" the question before it, "hero" a hero's limit.</summary>
public sealed class LimitPage : GamePage
{
    public override string[] States => ["ask", "hero"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        bool isHero = Subject == "hero";
        if (isHero)
            GrownPlayer.Give(game, "break");
        else
            ReachFirstLimit(game.Need<FortManager>().fortSaveData);
        game.Need<ProfitManager>().DustProperty.Value = new BigNum(900);
        game.Need<LimitBreakExecutor>().Show(!isHero, isHero ? GrownPlayer.Team[1] : 0);
        stage.Play(0.5f);
        if (Subject != "ask")
            ((LimitBreakPanel)game.Need<LimitBreakExecutor>().GetPanel()!).okBtn.onClick.Invoke();
    }

    static void ReachFirstLimit(FortSaveData turret) => turret.fortForLevel = turret.breakThroughs.Keys.Min();
}
