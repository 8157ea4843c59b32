using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The turret's level limit breaks. Subjects: "ask" the question before it, with just enough dust, "poor" the same with
/// too little, "hero" a hero's limit.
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
            ReachSecondLimit(game);
        int dust = Subject switch { "poor" => 7, "ask" => game.Need<FortManager>().GetPath().Dust, _ => 900 };
        game.Need<ProfitManager>().DustProperty.Value = new BigNum(dust);
        game.Need<LimitBreakExecutor>().Show(!isHero, isHero ? GrownPlayer.Team[1] : 0);
        stage.Play(0.5f);
        if (Subject is not ("ask" or "poor"))
            ((LimitBreakPanel)game.Need<LimitBreakExecutor>().GetPanel()!).okBtn.onClick.Invoke();
    }

    /// <summary>The first one has given something already.</summary>
    static void ReachSecondLimit(ILifeScope game)
    {
        GrownPlayer.TellApart(game);
        var turret = game.Need<FortManager>().fortSaveData;
        int[] limits = [.. turret.breakThroughs.Keys.Order()];
        turret.breakThroughs[limits[0]] = true;
        turret.fortForLevel = limits[1];
    }
}
