using System.Numerics;
using Brast.UI;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Game.Tests.State;

/// <summary>A new player who does what the lessons show, and nothing else.</summary>
public sealed class LessonTests() : PlayedGame(isNewPlayer: true)
{
    const float Frame = 1 / 30f;
    const float LongestPlay = 15 * 60;

    readonly List<ETutMode> had = [];
    float time;

    TutorialManager Lessons => Get<TutorialManager>();
    TutorialPanel? Overlay => Get<TutorialExecutor>().GetPanel() as TutorialPanel;

    [Fact]
    public void Following_the_hand_leads_through_all_lessons_in_order()
    {
        while (!(Lessons.Unlockall() && Lessons.Current == null))
        {
            Assert.True(time < LongestPlay, $"only {string.Join(", ", had)}");
            Follow();
        }
        Assert.Equal(
            [
                ETutMode.BattleStart, ETutMode.RoleShow, ETutMode.CasinoUnlock, ETutMode.RoleLevel, ETutMode.FirstSlot,
                ETutMode.EquipLevel, ETutMode.Recruit, ETutMode.FirstBuy,
            ],
            had);
    }

    ETutMode? last;
    int lastLevel;

    void Follow()
    {
        var battle = Get<SceneManager>();
        Run.Stage.Step(Frame);
        time += Frame;
        if (Lessons.Current is { } lesson && lesson != last)
        {
            had.Add(lesson);
            Console.WriteLine($"{time:0} s, stage {battle.Level.Value}: {lesson} energy {Get<ProfitManager>().ApProperty.Value} coins {Get<ProfitManager>().CoinProperty.Value} stones {Get<ProfitManager>().StoneProperty.Value}");
        }
        last = Lessons.Current;
        if (battle.Level.Value != lastLevel)
            Console.WriteLine($"{time:0} s, stage {battle.Level.Value} {battle.SceneState.Value} heroes {battle.RoleCount.Value}");
        lastLevel = battle.Level.Value;
        if (Lessons.Current != null && (int)(time / Frame) % 100 == 0)
            Console.WriteLine($"   {Lessons.Current} front {Overlay?.IsInFront} target {Overlay?.Target?.Name} hit {Run.Stage.Pointer.At(new(135,240))?.Name} {Run.Stage.Pointer.At(new(135,240))?.Parent?.Name}");
        if ((int)(time / Frame) % 10 != 0)
            return;
        if (Lessons.Current != null)
        {
            if (Overlay is { IsInFront: true, Target: null })
                Run.Stage.Click(Overlay.panelBtn.Node);
            else if (Overlay!.Target is { } target)
                Run.Stage.Click(target);
            else
                Tap(new(Run.Stage.Width / 2f, Run.Stage.Height * 0.08f));
        }
        else
            PlayOn();
    }

    /// <summary>What the lessons have shown until now: fire, spin, raise levels.</summary>
    void PlayOn()
    {
        Run.Stage.Click(((ScenePanel)Get<SceneExecutor>().GetPanel()!).fireBtn.Node);
        if (Lessons.TutorialSaveData.CasinoUnlock)
            Run.Stage.Click(((CasinoPanel)Get<CasinoExecutor>().GetPanel()!).casinoBtn.Node);
        if (Lessons.TutorialSaveData.RoleLevel && Lessons.Current == null && (int)(time / Frame) % 300 == 0)
        {
            Run.Stage.Click(Tab(GuideExecutor.Msg_GetRoleBtnRect));
            Run.Stage.Play(0.3f);
            var page = Run.Stage.Root.All<SubRolePanle>(hidden: false).FirstOrDefault();
            for (int i = 0; i < 3 && page != null; i++)
            {
                Run.Stage.Click(page.upBtn.Node);
                foreach (var item in page.Items)
                    if (item.LevelUp.Node.Shown)
                        Run.Stage.Click(item.LevelUp.Node);
            }
            Run.Stage.Click(Tab(GuideExecutor.Msg_GetMainBtnRect));
        }
        if (Get<RewardExecutor>().GetPanel()?.Node.Shown == true || Get<LoseExecutor>().GetPanel()?.Node.Shown == true)
            Tap(new(Run.Stage.Width / 2f, Run.Stage.Height * 0.08f));
    }

    Node Tab(int question) => (Node)Get<GuideExecutor>().InvokeReturn(question, [])!;

    void Tap(Vector2 pixel)
    {
        Run.Stage.Pointer.Send(Input.Down, pixel);
        Run.Stage.Pointer.Send(Input.Up, pixel);
        Run.Stage.Step(Frame);
    }
}
