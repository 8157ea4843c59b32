using Brast;
using Marrowfel;

namespace Game.Tests.State;

public sealed class MainTaskTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("marrowfel-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_line_pays_at_the_claim_and_goes_on_after_a_restart()
    {
        Play(scope =>
        {
            var (main, tasks) = (scope.Need<MainTaskManager>(), scope.Need<TaskManager>());
            var stamina = scope.Need<ProfitManager>().ApProperty;
            int before = stamina.Value;
            tasks.SetTaskValve(TaskTypes.LevelReached, 7);
            main.GetAward();
            Assert.Equal((0, before), (main.MainTaskSaveData.taskIndex, stamina.Value));
            tasks.SetTaskValve(TaskTypes.LevelReached, 8);
            main.GetAward();
            main.GetAward();
            Assert.Equal((1, before + 60), (main.MainTaskSaveData.taskIndex, stamina.Value));

            // The next one asks for the level of one hero.
            tasks.SetTaskValve(TaskTypes.HeroLevel, 6600002, 5);
            tasks.SetTaskValve(TaskTypes.HeroLevel, 6600001, 4);
            main.GetAward();
            Assert.Equal(1, main.MainTaskSaveData.taskIndex);
            var hero = scope.Need<RoleDataManager>();
            hero.GetRoleSaveData("6600001").Level = 5;
            hero.SaveRoleData("6600001");
            scope.Need<SceneManager>().SceneSaveData.LevelIndex = 30;
            scope.Need<SceneManager>().SaveData();
        });
        Play(scope =>
        {
            // Both the hero's level and the stage after it are reached already.
            var main = scope.Need<MainTaskManager>();
            main.GetAward();
            main.GetAward();
            Assert.Equal(3, main.MainTaskSaveData.taskIndex);
            Assert.Equal(TaskTypes.EquipLevels, main.maintaskConfig?.TaskType);
            main.SetTaskValve(TaskTypes.EquipLevels, [3]);
        });
        Play(scope =>
        {
            var main = scope.Need<MainTaskManager>();
            main.SetTaskValve(TaskTypes.EquipLevels, [2]);
            main.GetAward();
            Assert.Equal(4, main.MainTaskSaveData.taskIndex);

            main.MainTaskSaveData.taskIndex = scope.Need<AssetsManager>().MaintaskConfigs.Count - 1;
            main.UpdateTask();
            Assert.Null(main.maintaskConfig);
            main.SetTaskValve(TaskTypes.LevelCleared, [1]);
            main.GetAward();
        });
    }

    void Play(Action<ILifeScope> act)
    {
        using var run = new GameRun(folder);
        act(run.Load());
        Assert.Empty(run.Errors);
    }
}
