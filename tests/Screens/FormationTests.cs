using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Screens.Tests;

/// <summary>Changes the team by taps and drags.</summary>
public sealed class FormationTests : PlayedGame
{
    const string First = "6600001";
    const string Second = "6600002";
    const string Third = "6600003";

    OrderedDictionary<string, int> Formation => Get<RoleDataManager>().RoleFormationSaveData.FormationMap;
    ArrangingPanel Panel => (ArrangingPanel)Get<ArrangingExecutor>().GetPanel()!;

    public FormationTests()
    {
        Get<SceneManager>().SceneSaveData.RoleUnlock.AddRange([Second, Third]);
        Open();
    }

    [Fact]
    public void Heroes_join_change_places_and_rest()
    {
        Tap(Panel.seatPos[0].Node);             // somebody has to fight
        Tap(Panel.pageList.GetItemByIndex(3)!);         // isn't owned
        Assert.Equal([First], Formation.Keys);
        Get<TipsExecutor>().Hide(destroy: false, hard: true);
        Tap(Panel.seatPos[1].Node);                     // free: says how somebody joins
        Assert.True(Get<TipsExecutor>().IsShown);

        Tap(Panel.pageList.GetItemByIndex(1)!);
        Tap(Panel.pageList.GetItemByIndex(2)!);
        Assert.Equal([(First, 0), (Second, 1), (Third, 2)], Places());

        Drag(Panel.seatPos[0].Node, Panel.seatPos[2].Node);
        Drag(Panel.seatPos[1].Node, Panel.guideText.Node);          // no place
        Assert.Equal([(First, 2), (Second, 1), (Third, 0)], Places());

        Tap(Panel.seatPos[1].Node);
        Drag(Panel.seatPos[2].Node, Panel.seatPos[1].Node);
        Assert.Equal([(First, 1), (Third, 0)], Places());
        Assert.Equal([First, SceneManager.NullRoleID, Third], Get<SceneManager>().SceneSaveData.RoleExist);

        Restart();
        Assert.Equal([(First, 1), (Third, 0)], Places());
    }

    [Fact]
    public void The_stage_begins_anew_only_with_another_team()
    {
        var state = Get<SceneManager>().SceneState;
        int restarts = 0;
        state.Register(value => restarts += value == ESceneState.End ? 1 : 0);
        Tap(Panel.pageList.GetItemByIndex(1)!);
        Tap(Panel.pageList.GetItemByIndex(1)!);
        Tap(Panel.closeBtn.Node);
        Assert.Equal(0, restarts);

        Open();
        Tap(Panel.pageList.GetItemByIndex(1)!);
        Tap(Panel.closeBtn.Node);
        Assert.Equal(1, restarts);
    }

    [Fact]
    public void A_hero_on_loan_is_never_left_alone()
    {
        Tap(Panel.closeBtn.Node);
        Get<RoleDataManager>().AddRoleFormation(SceneManager.firstBuyRoleID, 1, false);
        Open();
        Tap(Panel.seatPos[0].Node);
        Assert.Equal([First, SceneManager.firstBuyRoleID], Formation.Keys);
        Tap(Panel.seatPos[1].Node);
        Assert.Equal([First], Formation.Keys);
    }

    [Fact]
    public void Enough_fragments_become_a_hero()
    {
        Tap(Panel.closeBtn.Node);
        var hero = Get<AssetsManager>().RoleDatas.Last();
        Get<StoreManager>().Reward(EGoodsType.RoleFragment, hero.Pieces_id, hero.Pieces_num + 2, "", false);
        Open();
        Tap(Panel.pageList.GetItemByIndex(1)!);         // next to the team
        Assert.Contains(hero.ID, Get<SceneManager>().SceneSaveData.RoleUnlock);
        Assert.Equal(2, Get<RoleDataManager>().GetRoleData(hero.ID).fragment);
        Assert.Equal(2, Get<BagManager>().GetBagItem(hero.Pieces_id).number);
        Assert.True(Get<GainRoleExecutor>().GetPanel()!.Node.Active);
    }

    void Open()
    {
        Get<ArrangingExecutor>().Show();
        Play(0.6f);
    }

    (string, int)[] Places() => [.. Formation.Select(hero => (hero.Key, hero.Value)).OrderBy(hero => hero.Key)];

    void Tap(Node node)
    {
        Run.Stage.Click(node);
        Play(0.4f);
    }

    void Drag(Node from, Node to)
    {
        Run.Stage.Drag(from, from.ToLocal(to.ToWorld(to.Area.Middle)) - from.Area.Middle);
        Play(0.2f);
    }
}
