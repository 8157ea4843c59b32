using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The slot machine of the real game. Subjects: the number of an award, which is then won at once; "x10", "auto",
/// "away" (the same behind a page), "haul" (what ten spins have brought), "poor" (for that rate), "locked" (before its
/// lesson), "free" (a legend mode that begins), "legend" (its first spin), "leave" (the question before its end),
/// "spend" (the one before it takes diamonds by itself), "floor" (what a floor of the tower pays), "jackpot" (its great
/// words).
/// </summary>
public sealed class SlotsPage : GamePage
{
    public override string[] States =>
        ["x10", "auto", "haul", "poor", "locked", "free", "legend", "leave", "spend", "floor", "jackpot", "away"];

    const string FiftyEnergy = "360012";

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        var lessons = game.Need<TutorialManager>().TutorialSaveData;
        lessons.BattleStart = true;
        game.Need<ResourceExecutor>().Show();
        var profit = game.Need<ProfitManager>();
        profit.ApProperty.Value = Subject == "poor" ? 9 : 146;
        profit.CoinProperty.Value = new BigNum(125_000);
        profit.DiamondProperty.Value = new BigNum(1840);
        string[] friends = ["6600002", "6600010"];
        game.Need<SceneManager>().SceneSaveData.RoleUnlock.AddRange(friends);
        foreach (var (place, hero) in friends.Index())
            game.Need<RoleDataManager>().AddRoleFormation(hero, place + 1, false);
        var casino = game.Need<CasinoExecutor>();
        casino.Show();
        if (int.TryParse(Subject, out _))
            Rig(game, Subject);
        else if (Subject is "jackpot")
            Rig(game, FiftyEnergy);
        var panel = (CasinoPanel)casino.GetPanel()!;
        stage.Step(0);
        if (Subject is "x10" or "haul" or "poor" or "auto" or "away")
            panel.jianBtn.onClick.Invoke();
        if (Subject is "legend" or "free" or "spend")
        {
            profit.PointProperty.Value = ProfitManager.PointMax;
            panel.casinoBtn.onClick.Invoke();
            stage.Play(8);
        }
        if (Subject is "locked")
        {
            lessons.CasinoUnlock = false;
            casino.Invoke(CasinoExecutor.Msg_RefreshUnlock, []);
        }
        else if (Subject is "leave")
            panel.vipCloseBtn.onClick.Invoke();
        else if (Subject is "floor")
            game.Need<AwardShowExecutor>().Show(49);
        else if (Subject is "auto" or "away" or "spend")
            panel.autoBtn.onClick.Invoke();
        else if (Subject is not ("" or "free"))
            panel.casinoBtn.onClick.Invoke();
        if (Subject is "haul")
            stage.Play(3);
        else if (Subject is "spend")
            stage.Play(7);              // the free spin comes first
        else if (Subject is "jackpot")
            StepUntil(stage, () => game.Need<CasinoManager>().IsCelebrating.Value);
        if (Subject is "away")
            game.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenRole, []);
    }

    /// <summary>The script of a new player's spins decides the result.</summary>
    static void Rig(ILifeScope game, string award)
    {
        foreach (var row in game.Need<AssetsManager>().guideConfigs.Values)
            row.Result = award;
    }
}
