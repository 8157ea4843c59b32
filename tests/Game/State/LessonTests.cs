using Marrowfel;

namespace Game.Tests.State;

public sealed class LessonTests : PlayedGame
{
    TutorialManager Lessons => Get<TutorialManager>();

    [Fact]
    public void One_lesson_at_a_time_leads_through_the_overlay()
    {
        Lessons.OpenTutorial(ETutMode.RoleLevel);
        Assert.Null(Lessons.GetGuidanceConfig());
        Lessons.OpenTutorial(ETutMode.BattleStart);
        Lessons.OpenTutorial(ETutMode.FirstSlot);
        Assert.Equal((true, false, true), (Lessons.BattleStartFlag, Lessons.FirstSlot, Lessons.RoleLevel));
        Assert.Equal(TutorialManager.BattleStartID, Lessons.GetGuidanceConfig()?.ID);
        Lessons.CloseTutorial(ETutMode.BattleStart);
        Lessons.OpenTutorial(ETutMode.FirstSlot);
        Assert.Equal((false, true), (Lessons.BattleStartFlag, Lessons.FirstSlot));
    }

    [Fact]
    public void Only_a_new_player_sees_the_opening()
    {
        Lessons.TutorialSaveData.BattleStart = true;
        Lessons.SaveData();
        Restart();
        Assert.True(Lessons.TutorialSaveData is { BattleStartAni: true, BattleStart: true });
    }
}
