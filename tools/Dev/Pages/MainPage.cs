using System.Numerics;
using Brast;
using Brast.UI;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The main screen of a new player, and with a subject: "rich" everything that can be shown and nothing to claim,
/// "waiting" something waits behind each button, "boss" a boss's fight, "victory" the moment after it, "drops" a little
/// later, "practice" after a defeat.
/// </summary>
public sealed class MainPage : GamePage
{
    const int BossStage = 120;

    /// <summary>By then everything has opened.</summary>
    const int LateStage = 393;

    /// <summary>The first kind of battery in the bag.</summary>
    const int Batteries = 18;

    public override string[] States => ["rich", "waiting", "boss", "victory", "drops", "practice"];

    ILifeScope game = null!;
    SceneExecutor scene = null!;

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        this.game = game;
        scene = game.Need<SceneExecutor>();
        game.Need<TutorialManager>().TutorialSaveData.BattleStart = true;
        game.Need<ResourceExecutor>().Show();
        scene.Invoke(SceneExecutor.MSG_TopContent, []);
        if (Subject != "")
            GiveProgress();
        Explain(stage);
        switch (Subject)
        {
            case "rich":
                ShowAll();
                break;
            case "waiting":
                LeaveGifts();
                break;
            case "boss":
                MeetBoss(stage);
                break;
            case "victory":
                scene.Invoke(SceneExecutor.Msg_BossWinSkel, []);
                break;
            case "drops":
                DropAll(scene, stage);
                scene.ShowWalking(true);
                break;
            case "practice":
                var goal = game.Need<MainTaskManager>();
                goal.MainTaskSaveData.taskIndex = 1;
                goal.InitValue();
                scene.Invoke(SceneExecutor.Msg_UpdateMainTesk, []);
                scene.ShowPractice(true);
                LeaveNothingToRaise();
                break;
        }
    }

    /// <summary>Presses something that only explains itself, each time another.</summary>
    void Explain(Stage stage)
    {
        stage.Step(0);
        var panel = (ScenePanel)scene.GetPanel()!;
        var tabs = ((GuidePanel)game.Need<GuideExecutor>().GetPanel()!).tabs;
        IButton? sign = Subject switch
        {
            "" => tabs[(int)PanleType.shop].Button,
            "rich" => panel.strength.PowerSign,
            "waiting" => panel.strength.SpeedSign,
            "practice" => panel.stageRow.Sign,
            _ => null,
        };
        sign?.onClick.Invoke();
    }

    void GiveProgress()
    {
        var team = new Contenders(game);
        game.Need<SceneManager>().IngameCMDChangeLevel(Subject switch
        {
            "boss" => BossStage,
            "rich" or "waiting" => LateStage,
            _ => BossStage - 5,
        });
        Stage.Current.Play(0.5f);
        team.KeepUp();
        scene.Invoke(SceneExecutor.MSG_UpdateRoleScore, []);
        var balances = game.Need<ProfitManager>();
        balances.CoinProperty.Value = new BigNum(12_500_000);
        balances.DiamondProperty.Value = new BigNum(1840);
        balances.ApProperty.Value = 64;
        game.Need<MainTaskManager>().MainTaskSaveData.TsakValue[0] = 8;
        scene.Invoke(SceneExecutor.Msg_UpdateMainTesk, []);
    }

    void ShowAll()
    {
        Stage.Current.Play(6);              // the buttons come one by one
        for (int boost = 1; boost <= 3; boost++)
            game.Need<AdBuffManager>().AddBuff(boost);
        StartBattery();
        ClaimAll();
        var store = game.Need<StoreManager>();
        foreach (var offer in game.Need<AssetsManager>().PromotionConfigPair.Values.Skip(1).Take(2))
        {
            store.StoreSaveData.PromotionPair.Remove(offer.gift_id);
            store.AddPromotion(offer, save: false);
            game.Need<PromotionExecutor>().Hide(destroy: true, hard: true);
            store.StoreSaveData.PromotionPair[offer.gift_id].Time -= offer.gift_id * 3600;
        }
        game.Need<GuideExecutor>().ShowStoneGain(new BigNum(120));
        game.Need<GuideExecutor>().ShowDustGain(new BigNum(3500));
    }

    void StartBattery()
    {
        var turret = game.Need<FortManager>();
        turret.UnLockBattery(2);
        game.Need<BagManager>().SetBagData(Batteries + 1, 1);
        turret.UserBattery(2, 1);
    }

    /// <summary>No button has a mark.</summary>
    void ClaimAll()
    {
        var store = game.Need<StoreManager>();
        game.Need<ProfitManager>().ProfitSaveData.SignInDT = TimeSystem.GetLoacalTime().Date;
        foreach (string gift in (string[])["shop_daily_1", "shop_week_1", "shop_month_1"])
            store.Reward(gift, Purchase: false);
        store.GetPrivilege(PrivilegeType.Free);
        store.StoreSaveData.PrizeWheelGotList.Add(0);
        store.StoreSaveData.OpenDay = store.StoreSaveData.FreeLottery = false;
        game.Need<ProfitManager>().KeyProperty.Value = 0;
        scene.Invoke(SceneExecutor.Msg_RedMarkSign, []);
    }

    /// <summary>The tabs of heroes and gear have no mark.</summary>
    void LeaveNothingToRaise()
    {
        var bag = game.Need<BagManager>();
        foreach (string hero in game.Need<SceneManager>().SceneSaveData.RoleUnlock)
            bag.GetIntegral(hero);
        bag.GetIntegralReward(0);
        game.Need<RewardExecutor>().Hide(destroy: false, hard: true);
        game.Need<ProfitManager>().CoinProperty.Value = new BigNum(12);
        game.Need<GuideExecutor>().MarkNewHero(isNew: false);
    }

    void LeaveGifts()
    {
        Stage.Current.Play(6);
        game.Need<BagManager>().SetBagData((int)EDropItemType.GoldBox, 23);
        game.Need<BagManager>().SetBagData(Batteries, 4);
        game.Need<ProfitManager>().StoneProperty.Value = new BigNum(8420);
        game.Need<ProfitManager>().OfflineSaveData.OfflineDT = App.Current.Clock.UtcNow.AddHours(-2);
        game.Need<TaskManager>().OpenTask();
        foreach (int task in (int[])[TaskTypes.Spins, TaskTypes.LevelCleared, TaskTypes.BoxesOpened])
            game.Need<TaskManager>().SetTaskValve(task, 100);
        var goal = game.Need<MainTaskManager>();
        goal.MainTaskSaveData.taskIndex = 5;
        goal.InitValue();
        goal.SetTaskValve(TaskTypes.EnemyKilled, [21]);
        scene.Invoke(SceneExecutor.Msg_UpdateMainTesk, []);
        scene.Invoke(SceneExecutor.Msg_RedMarkSign, []);
        game.Need<GuideExecutor>().Invoke(GuideExecutor.MSG_UpdateMask, []);
    }

    /// <summary>The warning is over, and he has lost something already.</summary>
    void MeetBoss(Stage stage)
    {
        var panel = (ScenePanel)scene.GetPanel()!;
        StepUntil(stage, () => panel.bossBar.Node.Shown && !panel.bossCutIn.Node.Active);
        var boss = game.Need<SceneManager>().HeroUnits.Values.First(unit => unit.BossFlag);
        boss.HP.Value = boss.HPMax * 0.62f;
        game.Need<ProfitManager>().KeyProperty.Value = 1;
        game.Need<StoreManager>().StoreSaveData.FreeLottery = false;
    }

    /// <summary>One of everything, from the monsters' place.</summary>
    internal static void DropAll(SceneExecutor scene, Stage stage)
    {
        var place = stage.ToWorld(new Vector2(stage.Width * 0.75f, stage.Height * 0.45f));
        Vector3[] path = [new(place, 0), new(place.X, place.Y - 1.2f, 0)];
        (EDropItemType Item, EGoodsType Type)[] drops =
        [
            (EDropItemType.Coin, EGoodsType.Coin), (EDropItemType.Diamond, EGoodsType.Diamond),
            (EDropItemType.Dust, EGoodsType.Dust), (EDropItemType.Stone, EGoodsType.Stone),
            (EDropItemType.Key, EGoodsType.Key), (EDropItemType.WoodBox, EGoodsType.Box),
        ];
        foreach (var (item, type) in drops)
            scene.Drop(type, (int)item, path, static () => { });
    }
}
