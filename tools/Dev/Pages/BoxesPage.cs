using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The treasure boxes of the real game, some of them to open. Subjects: "none", "ready" (a gift for points waits),
/// "open" (a box bursts), "many" (a hundred at once, look at 4 s), "info", and "chances" of one box.
/// </summary>
public sealed class BoxesPage : GamePage
{
    const int UnlockedStage = 60;

    public override string[] States => ["none", "ready", "many", "open", "info", "chances"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        game.Need<TutorialManager>().TutorialSaveData.BattleStart = true;
        game.Need<FortManager>().fortSaveData.InitOpen = true;
        game.Need<ResourceExecutor>().Show();
        var profit = game.Need<ProfitManager>();
        profit.CoinProperty.Value = new BigNum(125_000);
        profit.DiamondProperty.Value = new BigNum(1840);
        profit.KeyProperty.Value = 27;
        var bag = game.Need<BagManager>();
        int[] boxes = Subject switch
        {
            "none" => [],
            "many" => [1200, 800, 30, 12, 3],
            _ => [12, 8, 3, 1],
        };
        for (int i = 0; i < boxes.Length; i++)
            bag.SetBagData((int)EDropItemType.WoodBox + i, boxes[i]);
        (bag.bagSaveData.pointID, bag.bagSaveData.point) = Subject == "ready" ? (4, 62) : (1, 7);
        game.Need<SceneManager>().Level.Value = UnlockedStage;
        game.Need<GuideExecutor>().Invoke(GuideExecutor.MSG_UpdateMask, []);
        game.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenBox, []);
        stage.Step(0);
        var panel = (BoxPanel)game.Need<BoxExecutor>().GetPanel()!;
        if (Subject is "open")
            panel.cards[2].Button.onClick.Invoke();
        else if (Subject is "many")
            panel.cards[0].Button.onClick.Invoke();
        else if (Subject is "none")
            panel.cards[1].Button.onClick.Invoke();
        else if (Subject is "info")
            game.Need<BoxInfoExecutor>().Show();
        else if (Subject is "chances")
            TurnToNextBox(game.Need<WeaponProbabilityExecutor>(), stage);
    }
    /// <summary>Past it and back.</summary>
    static void TurnToNextBox(WeaponProbabilityExecutor chances, Stage stage)
    {
        chances.Show(Typeofdraw.gold);
        stage.Step(0);
        var panel = (WeaponProbabilityPanel)chances.GetPanel()!;
        panel.RightBtn.onClick.Invoke();
        panel.RightBtn.onClick.Invoke();
        panel.leftBtn.onClick.Invoke();
    }
}
