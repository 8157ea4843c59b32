using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The gate of new heroes. Subjects: "poor" without keys and free draws, "short" after a press there, "one" and "ten"
/// with a draw, "luck" with ten sorts of cards, "info".
/// </summary>
public sealed class RecruitPage : GamePage
{
    public override string[] States => ["poor", "short", "one", "ten", "luck", "info"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        bool isPoor = Subject is "poor" or "short";
        game.Need<TutorialManager>().TutorialSaveData.BattleStart = true;
        game.Need<ResourceExecutor>().Show();
        game.Need<ProfitManager>().CoinProperty.Value = new BigNum(125_000);
        game.Need<ProfitManager>().DiamondProperty.Value = new BigNum(1840);
        game.Need<ProfitManager>().KeyProperty.Value = isPoor ? 0 : 27;
        var store = game.Need<StoreManager>().StoreSaveData;
        store.FreeLottery = store.AdLottery = !isPoor;
        game.Need<RolelLotteryExecutor>().Show();
        stage.Step(0);
        var panel = (RolelLotteryPanel)game.Need<RolelLotteryExecutor>().GetPanel()!;
        if (Subject == "one")
            panel.oneBut.onClick.Invoke();
        else if (Subject is "ten" or "short")
            panel.tenBut.onClick.Invoke();
        else if (Subject == "luck")
            game.Need<RoleRewardExecutor>().Show(Luck());
        else if (Subject == "info")
            game.Need<RolelLotteryInfoExecutor>().Show();
    }

    static List<RewardData> Luck()
    {
        (EGoodsType, int, int)[] cards =
        [
            (EGoodsType.RoleFragment, 22, 10), (EGoodsType.Role, 6600004, 1), (EGoodsType.RoleFragment, 25, 10),
            (EGoodsType.Role, 6600020, 1), (EGoodsType.RoleFragment, 30, 10), (EGoodsType.Role, 6600046, 1),
            (EGoodsType.RoleFragment, 50, 15), (EGoodsType.RoleFragment, (int)EDropItemType.AllRedFragment, 3),
            (EGoodsType.Role, 6600008, 1), (EGoodsType.RoleFragment, (int)EDropItemType.AllOrangeFragment, 5),
        ];
        return [.. cards.Select(card => new RewardData(card.Item1, card.Item2, card.Item3))];
    }
}
