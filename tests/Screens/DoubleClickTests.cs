using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Screens.Tests;

/// <summary>Many people click twice, always. The second click finds a window that opens or closes.</summary>
public sealed class DoubleClickTests : PlayedGame
{
    [Fact]
    public void A_question_is_answered_once()
    {
        int answers = 0;
        Get<SellConfirmExecutor>().Ask(() => "Sure?", () => answers++);
        Play(0.5f);
        var question = (SellConfirmPanel)Get<SellConfirmExecutor>().GetPanel()!;
        Run.Stage.Click(question.okBtn.Node);
        Run.Stage.Click(question.okBtn.Node);
        Assert.Equal(1, answers);
    }

    [Fact]
    public void Free_goods_of_the_store_cost_nothing()
    {
        var diamonds = Get<ProfitManager>().DiamondProperty.Value = new(100);
        Get<DailyStoreExecutor>().Show();
        Play(0.5f);
        var store = (DailyStorePanel)Get<DailyStoreExecutor>().GetPanel()!;
        Run.Stage.Click(store.refreshBtn.Node);
        Play(0.4f);
        Run.Stage.Click(store.refreshBtn.Node);
        Assert.Equal(diamonds, Get<ProfitManager>().DiamondProperty.Value);
        Play(0.5f);
        Run.Stage.Click(store.refreshBtn.Node);
        Assert.True(Get<ProfitManager>().DiamondProperty.Value < diamonds);
    }

    [Fact]
    public void A_window_that_it_opens_stays_open()
    {
        var button = ((ResourcePanel)Get<ResourceExecutor>().GetPanel()!).settingBtn;
        Run.Stage.Click(button.Node);
        Run.Stage.Click(button.Node);
        Play(1);
        Assert.True(Get<SettingExecutor>().IsShown);
    }

    [Fact]
    public void A_main_task_is_claimed_without_following_the_next()
    {
        HoldBattle();
        Get<SceneManager>().Level.Value = 60;
        var tasks = Get<MainTaskManager>();
        tasks.SetTaskValve(TaskTypes.LevelReached, [60]);
        Get<SceneExecutor>().ShowMainTasks(true);
        var bar = ((ScenePanel)Get<SceneExecutor>().GetPanel()!).mainTask;
        Run.Stage.Click(bar.Node);
        Run.Stage.Click(bar.Node);
        Assert.Equal((1, true), (tasks.MainTaskSaveData.taskIndex, Get<CasinoManager>().IsInSight.Value));
        Play(1);
        for (int i = 0; i < 2; i++)
        {
            Run.Stage.Click(bar.Node);
            Assert.False(Get<CasinoManager>().IsInSight.Value);
            Get<GuideExecutor>().Invoke(GuideExecutor.MSG_IntoDuplicates, []);
        }
    }

    [Fact]
    public void A_page_that_comes_up_under_the_mouse_sells_nothing()
    {
        HoldBattle();
        Get<SceneManager>().Level.Value = 60;
        Get<ProfitManager>().CoinProperty.Value = new(100_000);
        Get<ProfitManager>().StoneProperty.Value = new(100_000);
        Get<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenEq, []);
        Play(1);
        // The turret's level holds the gear back, and the button leads there.
        var button = ((EquipPanel)Get<EquipExecutor>().GetPanel()!).rows[0].LevelUp.Node;
        for (int i = 0; i < 20 && !Get<RoleExecutor>().IsShown; i++)
            Run.Stage.Click(button);
        Assert.True(Get<RoleExecutor>().IsShown);
        int level = Get<FortManager>().GetPath().Level;
        Play(0.1f);
        Run.Stage.Click(button);
        Assert.Equal(level, Get<FortManager>().GetPath().Level);
    }
}
