using Marrowfel.UI;
using OrvaneSDK.Internationalization;

namespace Marrowfel;

// Rewards are claimed once each.
partial class TaskManager
{
    public void ReceiveAward(TaskConfig taskConfig)
    {
        if (State(taskConfig.ID) != TaskStates.Ready)
            return;
        bool isDaily = taskConfig.TaskClass == DailyClass;
        if (isDaily)
        {
            SetTaskValve(TaskTypes.DailyTaskClaimed, 1);
            TaskSaveData.DayActive += taskConfig.ActiveValue;
        }
        else
            TaskSaveData.WeeklyActive += taskConfig.ActiveValue;
        (isDaily ? day : week).Claim(taskConfig);
        SaveData();
        string source = isDaily ? EventManager.VL_daily_task : EventManager.VL_week_task;
        Grant(taskConfig.ActAward, taskConfig.Award, taskConfig.ActAwardNum, source);
        eventManager.OnEventVL_Array(EventManager.VL_mission, new()
        {
            [EventManager.VL_target_key] =
                isDaily ? EventManager.VL_dailytask_receive : EventManager.VL_weektask_receive,
            [EventManager.VL_mission_id] = taskConfig.ID,
        });
    }

    public void ReceiveActivevalue(Activevalue activevalue)
    {
        if (State(activevalue) != TaskStates.Ready)
            return;
        bool isDaily = activevalue.TaskClass == DailyClass;
        (isDaily ? day : week).Claim(activevalue);
        SaveData();
        string source = isDaily ? EventManager.VL_dailytask_schedule : EventManager.VL_weektask_schedule;
        Grant(activevalue.AwardType, activevalue.Award, activevalue.ActAwardNum, source);
        eventManager.OnEventVL_Array(EventManager.VL_mission, new()
        {
            [EventManager.VL_counting] = source,
            [EventManager.VL_res_list] =
                new Dictionary<EGoodsType, int> { [activevalue.AwardType] = activevalue.ActAwardNum },
        });
    }

    void Grant(EGoodsType kind, int item, int number, string source)
    {
        storeManager.RewardTogether(() =>
        {
            if (!storeManager.Reward(kind, item, number, source, AddData: true))
                return;
            var shown = storeManager.rewardDatas[0];
            shown.guideStr = static () => I18n.GetText("Mission_des_reward");
            shown.pauseScene = RewardData.ClosesItself;         // there may be ten a day
        }, "tasks");
        sceneExecutor.Invoke(SceneExecutor.Msg_RedTask, []);
        taskExecutor.Invoke(TaskExecutor.MSG_Update, []);
    }
}
