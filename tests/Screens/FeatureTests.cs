using Brast.UI;
using Marrowfel;
using Marrowfel.UI;

namespace Screens.Tests;

/// <summary>Tabs, buttons and cards open at the stage that the table names.</summary>
public sealed class FeatureTests : PlayedGame
{
    GuidePanel Tabs => (GuidePanel)Get<GuideExecutor>().GetPanel()!;
    FeatureButtons Buttons => ((ScenePanel)Get<SceneExecutor>().GetPanel()!).features;

    /// <summary>What shows that a feature is open.</summary>
    Dictionary<Feature, Func<bool>> Signs => new()
    {
        [Feature.Heroes] = () => IsOpen(PanleType.role) && IsOpen(PanleType.fight),
        [Feature.Boxes] = () => IsOpen(PanleType.shop),
        [Feature.Recruiting] = () => Buttons.Recruiting.Node.Active,
        [Feature.Tasks] = () => Buttons.Tasks.Node.Active,
        [Feature.Rewards] = () => Buttons.Rewards.Node.Active,
        [Feature.Battery] = () => Buttons.Battery.Node.Active,
        [Feature.Dungeons] = () => IsOpen(PanleType.dungeon),
        [Feature.Tower] = () => IsOpen(DuplicatesType.Climb),
        [Feature.DailyStore] = () => Buttons.Store.Node.Active,
        [Feature.DiamondDungeon] = () => IsOpen(DuplicatesType.Diamond),
        [Feature.Boosts] = () => Buttons.Boosts.Node.Active,
        [Feature.GoldDungeon] = () => IsOpen(DuplicatesType.Gold),
        [Feature.Abyss] = () => IsOpen(DuplicatesType.Abysm),
        [Feature.BetterBatteries] = () => IsOpen(Show<BatteryPanel>(Get<BatteryExecutor>()).batteryItems[^1]),
        [Feature.Drone] = () => ((CasinoPanel)Get<CasinoExecutor>().GetPanel()!).petSeat.Node.Active,
    };

    [Fact]
    public void Each_feature_opens_at_its_stage_and_not_one_earlier()
    {
        HoldBattle();
        // Neither is a place: the one is a hero, the other a gift that flies by.
        Assert.Equal(Enum.GetValues<Feature>().Except([Feature.FirstHero, Feature.FlyingGifts]), Signs.Keys.Order());
        foreach (var (feature, isOpen) in Signs)
        {
            int stage = StageOf(feature);
            Reach(stage - 1);
            Assert.False(isOpen(), $"{feature} is open before stage {stage}");
            Reach(stage);
            Assert.True(isOpen(), $"{feature} is locked at stage {stage}");
        }
    }

    [Fact]
    public void What_has_opened_stays_open_when_its_chapter_begins_anew()
    {
        HoldBattle();
        foreach (var (feature, isOpen) in Signs)
        {
            Reach(StageOf(feature));
            Get<SceneManager>().RestartBattle(Variablematrix: true);
            Play(1);
            Assert.True(isOpen(), $"{feature} closes again");
        }
    }

    int StageOf(Feature feature) => Get<AssetsManager>().OpeningOf(feature) - (feature == Feature.Boxes ? 1 : 0);

    /// <summary>The stage before was won. The lessons, which open places too, are still to come.</summary>
    void Reach(int stage)
    {
        var lessons = Get<TutorialManager>().TutorialSaveData;
        lessons.RoleLevel = lessons.Recruit = false;
        Get<SceneManager>().IngameCMDChangeLevel(stage + 1);
        Get<SceneManager>().LoadScene(levelFlag: true);
        Play(1);
    }

    bool IsOpen(PanleType tab) => !Tabs.tabs[(int)tab].Closed.Active;

    static bool IsOpen(BatteryRow battery) => !battery.Battery.Locked.Active;

    bool IsOpen(DuplicatesType dungeon)
    {
        int place = Get<DuplicatesManager>().DuplicatesTypeInfo.Keys.ToList().IndexOf(dungeon);
        return !Show<DuplicatesPanel>(Get<DuplicatesExecutor>()).DuplicatesItems[place].suo.Active;
    }

    static T Show<T>(UIExecutor executor) where T : UIPanel
    {
        executor.Show();
        var panel = (T)executor.GetPanel()!;
        executor.Hide(destroy: false, hard: true);
        return panel;
    }
}
