using System.Globalization;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>What the player is asked to do next, how far that is, and what it brings. Done, a tap claims it.</summary>
public sealed partial class MainTaskBar : HudPart
{
    public required IButton Button { get; init; }
    public required Label Text { get; init; }
    public required Image Progress { get; init; }
    public required Label Count { get; init; }
    public required Image AwardIcon { get; init; }
    public required Label Award { get; init; }

    /// <summary>Shown while the award can be claimed.</summary>
    public required Node Claim { get; init; }
    public required Label ClaimText { get; init; }

    MainTaskManager? mainTaskManager;
    AssetsManager? assetsManager;
    bool isOpen;

    /// <summary>The player has come far enough for main tasks.</summary>
    public void Open(bool value)
    {
        isOpen = value;
        Refresh();
    }

    public void Refresh()
    {
        mainTaskManager ??= Need<MainTaskManager>();
        assetsManager ??= Need<AssetsManager>();
        var goal = mainTaskManager.Goal;
        Node.Active = isOpen && goal != null;
        if (goal == null)
            return;
        var task = mainTaskManager.maintaskConfig!;
        var (text, progress, target) = Describe(goal.Value.Task, goal.Value.Progress);
        bool isDone = mainTaskManager.CanClaim;
        Text.Text = text;
        Count.Text = $"{Math.Min(progress, target)}/{target}";
        Progress.Fill = Math.Clamp((float)progress / target, 0, 1);
        Progress.Sprite = Kit.Sprite(progress >= target ? "bar/green" : "bar/yellow");
        AwardIcon.Sprite = assetsManager.GetItemSprite(task.Award);
        Award.Text = $"x{new BigNum(task.ActAwardNum)}";
        AwardIcon.Node.Active = Award.Node.Active = !isDone;
        Claim.Active = isDone;
        ClaimText.Text = I18n.GetText("Main_btn_accomplish");
    }

    (string Text, int Progress, int Target) Describe(MaintaskConfig task, int[] progress)
    {
        int target = task.TaskTypeValue[0];
        switch (task.TaskType)
        {
            case TaskTypes.LevelReached:
                var (chapter, stage) = assetsManager!.GetChapterAndProcessFoeIndex(target - 1);
                return (I18n.GetFormattedText(task.TaskDes, chapter, stage), progress[0], target);
            case TaskTypes.HeroLevel:
                string id = progress[0].ToString(CultureInfo.InvariantCulture);
                string? hero = I18n.GetText(assetsManager!.RoleDataPair[id].NameID);
                target = task.TaskTypeValue[1];
                return (I18n.GetFormattedText(task.TaskDes, hero, target), progress[1], target);
            default:
                return (I18n.GetFormattedText(task.TaskDes, target), progress[0], target);
        }
    }
}
