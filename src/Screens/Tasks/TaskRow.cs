using System.Globalization;
using Art;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>One task: what it asks for, how far it is, what it pays and the button that claims it.</summary>
public sealed class TaskRow : Component
{
    public const float Width = 928;
    public const float Height = 146;

    public required Image itemBG { get; init; }
    public required ItemCell award { get; init; }
    public required Label TaskDes { get; init; }
    public required Image itemSlider { get; init; }
    public required Label SliderValue { get; init; }

    /// <summary>The points that it adds to the bar of the chests.</summary>
    public required Image Star { get; init; }
    public required Label Points { get; init; }

    public required PriceTag button { get; init; }
    public required Label okget { get; init; }

    public static Node Template()
    {
        var node = new Node("task") { SizeDelta = new(Width, Height) };
        var ground = node.Card(0, 0, Width, Height);
        var row = ground.Node;
        var done = row.Heading(330, 2, 230, 32, side: Side.Middle);
        done.Colour = Palette.Gain;
        node.Add(new TaskRow
        {
            itemBG = ground,
            award = row.Cell(-394, 3, 114),
            TaskDes = row.Heading(-66, 32, 504, 28),
            itemSlider = row.Bar(-140, -26, 356, 38, "yellow", out var value),
            SliderValue = value,
            Star = row.Icon("star", 74, -26, 50),
            Points = row.Heading(146, -26, 92, 28),
            button = PriceTag.In(row, 332, 4, 240, 106),
            okget = done,
        });
        return node;
    }

    /// <param name="state">One of <see cref="TaskStates"/>.</param>
    /// <param name="hasVideo">A sponsor break can be had, for tasks that ask for one.</param>
    public void Show(TaskConfig task, int state, int progress, AssetsManager assets, bool hasVideo)
    {
        const int TakesBreak = 2;
        bool isDone = state == TaskStates.Ready;
        bool isClaimed = state == TaskStates.Claimed;
        bool isWeekly = task.TaskClass != 1;
        int target = task.TaskTypeValue[0];
        itemBG.Sprite = Kit.Sprite(isDone ? "card/ready" : isClaimed ? "card/claimed" : isWeekly ? "card/red" : "card");
        award.Show(assets.Look(task.Award, $"x{task.ActAwardNum}"));
        award.Claimed.Active = isClaimed;
        TaskDes.Text = I18n.GetFormattedText(task.TaskDes, target);
        TaskDes.Colour = isClaimed ? Palette.SoftText : Palette.Text;
        SliderValue.Text = string.Create(CultureInfo.InvariantCulture, $"{progress}/{target}");
        itemSlider.Fill = (float)progress / target;
        itemSlider.Sprite = Kit.Sprite(state == TaskStates.Ahead ? "bar/yellow" : "bar/green");
        Points.Text = $"+{task.ActiveValue}";
        button.Node.Active = !isClaimed;
        okget.Node.Active = isClaimed;
        okget.Text = I18n.GetText("Role_btn_finish");
        if (state == TaskStates.Ahead)
            button.Show(Payment.Gone, I18n.GetText("Mission_btn_finish"));
        else if (isDone)
            button.Show(
                task.TaskGetType == TakesBreak ? Payment.Sponsor : Payment.Free, I18n.GetText("Main_btn_getgold"),
                task.TaskGetType != TakesBreak || hasVideo);
    }
}
