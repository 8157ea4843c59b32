using Brast;
using Brast.UI;

namespace Marrowfel.UI;

// Going from one place to another: the new page opens before the old one closes.
partial class GuidePanel
{
    void Press(PanleType tab)
    {
        if (tab == PanleType.role || tab == onPanleType)
            CloseHeroDetails();
        if (UnlockStage(tab) is int stage && IsLocked(tab))
        {
            ThisScope.Need<TipsExecutor>().Show(Locks.Describe(ThisScope, stage));
            return;
        }
        if (tab == onPanleType)
            return;
        PageOf(tab)?.Show(tab == PanleType.role ? [RolePanleType.Role] : []);
        Select(tab);
        ShowResource(tab);
        if (tab == PanleType.main)
            ComeBack();
        else if (tab == PanleType.dungeon)
            tutorialManager.FinishTutorial(ETutMode.DungeonTower);
        else
            tutorialManager.CloseTutorial(ETutMode.DungeonTower);       // a defeat has sent the player elsewhere
    }

    /// <summary>The battle is in front again, and lessons about other places are over.</summary>
    void ComeBack()
    {
        ThisScope.Need<SceneExecutor>().Invoke(SceneExecutor.MSG_UpdateRoleScore, []);
        foreach (var lesson in (ETutMode[])[ETutMode.FirstSlot, ETutMode.RoleLevel, ETutMode.EquipLevel])
            tutorialManager.CloseTutorial(lesson);
    }

    /// <summary>Without a word to lessons.</summary>
    void ReturnToBattle()
    {
        if (onPanleType == PanleType.main)
            return;
        Select(PanleType.main);
        ShowResource(PanleType.main);
    }

    /// <summary>Marks the tab and closes the page of the one before.</summary>
    void Select(PanleType tab)
    {
        var last = onPanleType;
        onPanleType = tab;
        ShowSight();
        if (tab == PanleType.main)
            ThisScope.Need<AudioManager>().LeavePage();
        else
            ThisScope.Need<AudioManager>().EnterPage(MusicOf(tab));
        for (int i = 0; i < tabs.Length; i++)
            tabs[i].Choose(i == (int)tab);
        if (tab == PanleType.role)
            addDust.Hide();
        else if (tab == PanleType.fight)
            addStone.Hide();
        if (last == tab)
            return;
        ThisScope.Need<TipsExecutor>().Hide(false, true);       // it spoke of the place before
        CloseHeroDetails();
        if (last == PanleType.role)
        {
            newRole = false;                // the player has seen who is new
            RoleRedChange();
        }
        PageOf(last)?.Hide(false, false);
    }

    /// <summary>And the turret's.</summary>
    void CloseHeroDetails()
    {
        if (ThisScope.Need<UserDetailExecutor>() is var turret && turret.GetPanel()?.Node.Active == true)
            turret.Hide(false, false);
        if (!OpenRoleDetail)
            return;
        OpenRoleDetail = false;
        if (IsRecruiting)
            ThisScope.Need<RolelLotteryExecutor>().Hide(false, hard: true);         // it lay unseen below them
        ThisScope.Need<RoleDetailExecutor>().Hide(false, false);
    }

    /// <summary>The page below them is in front again; recruiting covers the tabs.</summary>
    void LeaveHeroDetails()
    {
        OpenRoleDetail = false;
        ShowSight();
        if (IsRecruiting)
            ThisScope.Need<RolelLotteryExecutor>().Show();
        else
            ShowResource(onPanleType);
    }

    bool IsRecruiting => ThisScope.Need<RolelLotteryExecutor>().GetPanel()?.Node.Active == true;

    /// <summary>Whether the slot machine is seen.</summary>
    void ShowSight() =>
        ThisScope.Need<CasinoManager>().IsInSight.Value = onPanleType == PanleType.main && !OpenRoleDetail;

    UIExecutor? PageOf(PanleType tab) => tab switch
    {
        PanleType.shop => ThisScope.Need<BoxExecutor>(),
        PanleType.dungeon => ThisScope.Need<DuplicatesExecutor>(),
        PanleType.fight => ThisScope.Need<EquipExecutor>(),
        PanleType.role => ThisScope.Need<RoleExecutor>(),
        _ => null,
    };

    /// <summary>The currency that the page deals with.</summary>
    void ShowResource(PanleType tab)
    {
        var currency = tab switch
        {
            PanleType.shop => EDropItemType.Key,
            PanleType.fight => EDropItemType.Stone,
            PanleType.role => EDropItemType.Dust,
            _ => EDropItemType.None,
        };
        ThisScope.Need<ResourceExecutor>().ShowCurrency(currency);
    }

    /// <summary>Calm pages have none of their own.</summary>
    static string? MusicOf(PanleType tab) => tab switch
    {
        PanleType.shop => AudioManager.BGM_shop,
        PanleType.dungeon => AudioManager.BGM_fuben,
        _ => null,
    };
}
