using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The turret's level limit breaks. Subjects: "ask" the question before it, "poor" the same without dust,
/// "hero" a hero's limit.
/// </summary>
public sealed class LimitPage : GamePage
{
    public override string[] States => ["ask", "poor", "hero"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        bool isHero = Subject == "hero";
        if (isHero)
            GrownPlayer.Give(game, "break");
        else
            ReachFirstLimit(game.Need<FortManager>().fortSaveData);
        game.Need<ProfitManager>().DustProperty.Value = new BigNum(Subject == "poor" ? 7 : 900);
        game.Need<LimitBreakExecutor>().Show(!isHero, isHero ? GrownPlayer.Team[1] : 0);
        stage.Play(0.5f);
        if (Subject is not ("ask" or "poor"))
            ((LimitBreakPanel)game.Need<LimitBreakExecutor>().GetPanel()!).okBtn.onClick.Invoke();
    }

    static void ReachFirstLimit(FortSaveData turret) => turret.fortForLevel = turret.breakThroughs.Keys.Min();
}
