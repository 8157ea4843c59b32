using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The task board: "weekly" with one chest claimed and another to open, "done" with all of the day claimed, "ready"
/// with all of the week to claim, "chest" with the inside of one.
/// </summary>
public sealed class TasksPage : GamePage
{
    public override string[] States => ["weekly", "done", "ready", "chest"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        var tasks = game.Need<TaskManager>();
        tasks.OpenTask();
        bool isDone = Subject is "done" or "ready";
        (int Type, int Number)[] reports =
        [
            (TaskTypes.Spins, 60), (TaskTypes.LevelCleared, 6), (TaskTypes.BoxesOpened, 3), (TaskTypes.EquipLevels, 8),
            (TaskTypes.EnemyKilled, 80), (TaskTypes.Recruitment, 1),
        ];
        foreach (var (type, number) in reports)
            tasks.SetTaskValve(type, number);
        if (isDone)
            foreach (var task in tasks.dayTaskConfigs)
                tasks.SetTaskValve(task.TaskType, 1000);
        var ready = tasks.dayTaskConfigs.Where(task => isDone || tasks.State(task.ID) == TaskStates.Ready);
        foreach (var task in ready.Skip(isDone ? 0 : 2).ToArray())
            tasks.ReceiveAward(task);
        foreach (var chest in tasks.dayList.Take(isDone ? 5 : 1))
            tasks.ReceiveActivevalue(chest);
        if (Subject == "weekly")
        {
            tasks.TaskSaveData.WeeklyActive = 120;
            tasks.ReceiveActivevalue(tasks.weekList[0]);
        }
        game.Need<RewardExecutor>().Hide(false, true);
        game.Need<TaskExecutor>().Show();
        stage.Step(0);
        var panel = (TaskPanel)game.Need<TaskExecutor>().GetPanel()!;
        if (Subject == "weekly")
            panel.WeelyBut.Button.onClick.Invoke();
        if (Subject == "done")
            panel.DayBtn.Button.onClick.Invoke();
        if (Subject == "chest")
            panel.chests.Node.All<Milestone>().ElementAt(3).Button.onClick.Invoke();
    }
}
