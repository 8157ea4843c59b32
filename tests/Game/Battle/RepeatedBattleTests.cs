using Brast;
using Marrowfel;

namespace Game.Tests.Battle;

public sealed class RepeatedBattleTests
{
    [Fact]
    public void The_same_chances_give_the_same_battle() => Assert.Equal(TellBattle(), TellBattle());

    static List<string> TellBattle()
    {
        using var run = new GameRun();
        var scene = run.Load().Need<SceneManager>();
        var story = new List<string>();
        for (int second = 0; second < 30; second++)
        {
            for (int frame = 0; frame < 30; frame++)
                run.Stage.Step(1 / 30f);
            var units = scene.HeroUnits.Select(unit => $"{unit.Key} {unit.Value.Pos} {unit.Value.HP}");
            story.Add($"{scene.Level} {scene.SceneState}: {string.Join(", ", units)}");
        }
        Assert.True(scene.Level.Value > 0);
        Assert.Empty(run.Errors);
        return story;
    }
}
