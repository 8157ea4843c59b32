/*
 * Shows the daily or weekly tasks, lets finished ones be claimed and marks the chests that the
 * activity points have reached. UpdatePanel sorts the tasks, creates the chests and calls
 * ShowPeriod, which refreshes the points and refills the list; Turn repeats that for the other
 * period. isWeek decides which list, points and remaining time are used. A claim goes from the
 * row's button to TaskManager, then back through AwardActive and a redraw of that one row.
 */
using System.Numerics;
using Host;
using SkiaSharp;
namespace Preview;

/// Daily and weekly tasks, and the chests along the activity bar.
public sealed partial class TaskPanel : UIPanel
{
    public IButton DayBtn = null!, WeelyBut = null!, CloseBut = null!, bgClose = null!; public Image DayBtnImg = null!, WeelyButImg = null!, valueImg = null!;
    public Label titleText = null!, timeText = null!, DayBtnText = null!, WeelyButText = null!, pointsText = null!; public Node dayRed = null!, weelyRed = null!, ctrl_Box = null!;
    public PageList pageList = null!;
    /// <summary>
    /// timmer starts at the full interval, so the first Update writes the remaining time at once
    /// instead of after five seconds.
    /// </summary>
    bool isWeek; float timmer = 5; readonly TaskManager taskManager = TaskManager.Instance; readonly List<Chest> chests = [];
    List<GameTask> Tasks => isWeek ? taskManager.weekTaskConfigs : taskManager.dayTaskConfigs;

    protected override void Start()
    {
        CloseBut.onClick.AddListener(Hide); bgClose.onClick.AddListener(Hide);
        DayBtn.onClick.AddListener(() => Turn(false)); WeelyBut.onClick.AddListener(() => Turn(true));
    }

    public override void UpdatePanel()
    {
        // Sorting happens here and not after a claim, so a claimed row keeps its place while the
        // panel is open and the index held by its button stays right.
        taskManager.Sort();
        if (chests.Count == 0)
            foreach (int points in TaskManager.Thresholds)
            {
                var c = ChestTemplate(); c.Node.Under(ctrl_Box); chests.Add(c); bool last = points == TaskManager.Thresholds[^1];
                // On a box 680 wide the thresholds 20, 50 and 100 land at x = 126, 330 and 650.
                // The last chest is drawn back further, to stay within the bar's end.
                c.Node.Anchored = new((float)points / TaskManager.Thresholds[^1] * ctrl_Box.Size.X - (last ? 30 : 10), 0); c.okText.Text = points.ToString();
            }
        // Comes after the chests are made, because AwardActive colours them.
        ShowPeriod(); base.UpdatePanel();
    }

    public override void UpdateText()
    {
        titleText.Text = I18n.GetText(isWeek ? "Mission_title_weekly" : "Mission_title_daily");
        DayBtnText.Text = I18n.GetText("Mission_btn_daily"); WeelyButText.Text = I18n.GetText("Mission_btn_weekly");
    }

    void Turn(bool week) { if (isWeek != week) { isWeek = week; ShowPeriod(); UpdateText(); } }

    void ShowPeriod()
    {
        DayBtnImg.Sprite = Kit.Ui[isWeek ? "button/violet" : "button/orange"]; WeelyButImg.Sprite = Kit.Ui[isWeek ? "button/orange" : "button/violet"];
        // Refilling also scrolls back to the top. Rows taken out of use drop their click handler,
        // and with it the task it refers to.
        AwardActive(); pageList.Data(Tasks.Count, RowTemplate, DrawRow, row => row.Need<TaskRow>().button.onClick.RemoveAllListeners());
    }

    void AwardActive()
    {
        // Both dots are refreshed whichever period is shown, so the hidden tab can still signal an
        // award.
        dayRed.Active = taskManager.GetRed(0); weelyRed.Active = taskManager.GetRed(1);
        int points = isWeek ? taskManager.WeeklyActive : taskManager.DayActive; pointsText.Text = points.ToString();
        // 35 points fill 0.35 of the bar; points above the last threshold leave it full.
        valueImg.Fill = Math.Min(1, (float)points / TaskManager.Thresholds[^1]);
        // Chests were added in the order of Thresholds, so one index serves both.
        for (int i = 0; i < chests.Count; i++) { bool ready = points >= TaskManager.Thresholds[i]; chests[i].picture.Colour = ready ? SKColors.White : new(175, 165, 195); chests[i].ready = ready; }
    }

    void DrawRow(Node node, int i)
    {
        var r = node.Need<TaskRow>(); var t = Tasks[i];
        r.icon.Sprite = Kit.Ui[t.Icon]; r.number.Text = $"x{t.Award}"; r.name.Text = t.Name; r.progress.Fill = (float)t.Value / t.Target; r.value.Text = $"{t.Value}/{t.Target}";
        r.button.Node.Active = !t.Claimed; r.done.Active = t.Claimed; r.button.Node.Need<Image>().Sprite = Kit.Ui[t.Ready ? "button/green" : "button/grey"];
        r.buttonText.Text = I18n.GetText(t.Ready ? "Main_btn_getgold" : "Mission_btn_finish");
        // The node may have shown another task before, so its old handler has to go, or one click
        // would claim both. The grey button stays clickable, which is why Ready is tested at the
        // click.
        r.button.onClick.RemoveAllListeners(); r.button.onClick.AddListener(() => { if (!t.Ready) return; taskManager.ReceiveAward(t, isWeek); AwardActive(); pageList.UpdateItemByIndex(i); });
    }

    protected override void Update(float dt)
    {
        // The text is renewed every five seconds, enough for a display in hours and minutes.
        if ((timmer += dt) < 5) return;
        timmer = 0; var left = taskManager.Left(isWeek); timeText.Text = isWeek ? $"{left.Days}d {left.Hours}h" : $"{left.Hours}h {left.Minutes}m";
    }

    public sealed class TaskRow : Component { public Image icon = null!, progress = null!; public Label number = null!, name = null!, value = null!, buttonText = null!; public IButton button = null!; public Node done = null!; }
    /// Hops while it can be opened.
    public sealed class Chest : Component
    {
        public Label okText = null!; public Image picture = null!; public bool ready; float time;
        /// <summary>
        /// The absolute sine gives one hop about every 0.63 seconds, up to 10 units high with a
        /// slight stretch. When not ready, s is 0 and the picture rests at scale 1 and y = 12, its
        /// place in ChestTemplate.
        /// </summary>
        protected override void Update(float dt) { time += dt * 5; float s = ready ? MathF.Abs(MathF.Sin(time)) : 0; picture.Node.Scale = new(1 + .06f * s, 1 + .1f * s); picture.Node.Anchored = new(0, 12 + 10 * s); }
    }
}
