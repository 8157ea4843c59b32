using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Screens.Tests;

/// <summary>After a defeat one step is named, and its button leads there.</summary>
public sealed class DefeatTests : PlayedGame
{
    const int StageOfBoss = 90;

    SceneManager Battle => Get<SceneManager>();
    LosePanel Window => (LosePanel)Get<LoseExecutor>().GetPanel()!;

    [Theory]
    [InlineData(50_000, 900, 3, typeof(RoleExecutor))]
    [InlineData(0, 900, 3, typeof(EquipExecutor))]
    [InlineData(0, 0, 3, typeof(BoxExecutor))]
    [InlineData(0, 0, 0, null)]
    public void The_first_step_that_can_be_paid_is_the_large_one(int coins, int stones, int boxes, Type? page)
    {
        LoseToBoss(() =>
        {
            Get<ProfitManager>().CoinProperty.Value = new BigNum(coins);
            Get<ProfitManager>().StoneProperty.Value = new BigNum(stones);
            Get<FortManager>().fortSaveData.fortForLevel = 9;
            Get<BagManager>().SetBagData((int)EDropItemType.WoodBox, boxes);
        });
        Assert.Contains("25%", Window.guideText.Text);
        var large = Assert.Single(new[] { Window.roles, Window.gear, Window.boxes }, way => way.Large.Active);
        Play(1.5f);
        Run.Stage.Click(large.Go.Node);
        Play(0.6f);
        Assert.False(Window.Node.Active);
        var pages = new Brast.UI.UIExecutor[] { Get<RoleExecutor>(), Get<EquipExecutor>(), Get<BoxExecutor>() };
        var open = pages.Where(executor => executor.GetPanel() is { Node.Active: true });
        Assert.Equal(page == null ? [] : [page], open.Select(executor => executor.GetType()));
    }

    [Fact]
    public void Taps_meant_for_the_machine_dont_close_the_window()
    {
        LoseToBoss(() => { });
        for (int i = 0; i < 3; i++)
            Run.Stage.Click(Window.bgClose.Node);
        Assert.True(Window.Node.Active);
        Play(2);
        Tap();
        Play(0.3f);
        Assert.False(Window.Node.Active);
    }

    void LoseToBoss(Action prepare)
    {
        Battle.IngameCMDChangeLevel(StageOfBoss);
        Run.PlayUntil(() => Battle.SceneState.Value == ESceneState.Fighting);
        prepare();
        foreach (var unit in Battle.HeroUnits.Values.ToList())
            if (unit.BossFlag)
                unit.HP.Value = unit.HPMax / 4;
            else
                unit.ForceDie();
        Run.PlayUntil(() => Get<LoseExecutor>().GetPanel()?.Node.Active == true);
        Assert.True(Battle.SceneSaveData.reopen);
    }

    /// <summary>At the screen's edge, where only the ground is.</summary>
    void Tap()
    {
        Run.Stage.Pointer.Send(Input.Down, new(4, 240));
        Run.Stage.Pointer.Send(Input.Up, new(4, 240));
        Run.Stage.Step(0.02f);
    }
}
