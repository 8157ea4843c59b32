using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// As much as can happen at once: a late boss, three heroes of many stars, turrets on a battery, a drone, all boosts,
/// drops, and a slot machine that spins tenfold by itself. For <c>bench</c>.
/// </summary>
public sealed class BusiestPage : GamePage
{
    const int Chapter = 200;
    const int Stars = 30;

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        game.Need<ResourceExecutor>().Show();
        var team = new Contenders(game);
        var scene = game.Need<SceneManager>();
        scene.SceneSaveData.PetExist = game.Need<AssetsManager>().PetDataPair.Keys.First();
        GoToBoss(game, scene);
        team.KeepUp();
        Strengthen(game);
        StepUntil(stage, () => scene.BossFlag && scene.SceneState.Value == ESceneState.Fighting);
        Spin(game, stage);
        new Node("spills").Under(stage.Root).Add(new Spills { Game = game });
    }

    /// <summary>He comes last in his chapter. Neither he nor the heroes fall while somebody measures.</summary>
    static void GoToBoss(ILifeScope game, SceneManager scene)
    {
        var assets = game.Need<AssetsManager>();
        foreach (var boss in assets.MonsterAttributePair.Values.Where(monster => monster.Type == EMonsterType.Boss))
            (boss.Hp_coefficient, boss.Atk_coefficient) = (boss.Hp_coefficient * 1000, boss.Atk_coefficient / 10);
        var chapters = assets.LevelConfigs.Take(Chapter);
        scene.IngameCMDChangeLevel(chapters.Sum(row => assets.NodeConfigPair[row.Node].Count));
    }

    static void Strengthen(ILifeScope game)
    {
        var heroes = game.Need<RoleDataManager>();
        foreach (string id in GrownPlayer.Team)
        {
            heroes.GetRoleData(id).StarLevel = Stars;
            heroes.ReLoadRoleAttribute(id);
        }
        var turret = game.Need<FortManager>();
        int battery = game.Need<AssetsManager>().BatteryTypes.Keys.Max();
        turret.UnLockBattery(battery);
        game.Need<BagManager>().SetBagData(game.Need<AssetsManager>().BatteryTypes[battery].ItemId, 1);
        turret.UserBattery(battery, 1);
        for (int boost = 1; boost <= 3; boost++)
            game.Need<AdBuffManager>().AddBuff(boost);
    }

    static void Spin(ILifeScope game, Stage stage)
    {
        game.Need<ProfitManager>().ApProperty.Value = 100_000;
        var machine = (CasinoPanel)game.Need<CasinoExecutor>().GetPanel()!;
        stage.Step(0);
        machine.jianBtn.onClick.Invoke();
        machine.autoBtn.onClick.Invoke();
    }

    sealed class Spills : Component
    {
        const float Interval = 0.5f;
        float left;

        public required ILifeScope Game { get; init; }

        protected override void Update(float dt)
        {
            left -= dt;
            if (left > 0)
                return;
            left = Interval;
            MainPage.DropAll(Game.Need<SceneExecutor>(), Stage);
        }
    }
}
