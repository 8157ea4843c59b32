using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>A stage with a badge has been won. Subject "boss": the last blow of a chapter and the way on.</summary>
public sealed class ClearedPage : GamePage
{
    const int LastStage = 20;

    public override string[] States => ["boss"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        if (Subject == "boss")
        {
            BeatBoss(game.Need<SceneManager>(), stage);
            return;
        }
        var chapter = game.Need<AssetsManager>().LevelConfigs.Find(row => row.StageIcon != "")!;
        game.Need<PassExecutor>().Show(new PassAward(chapter).Promise(game));
    }

    static void BeatBoss(SceneManager battle, Stage stage)
    {
        battle.IngameCMDChangeLevel(LastStage);
        StepUntil(stage, () => battle.SceneState.Value == ESceneState.Fighting);
        foreach (var unit in battle.HeroUnits.Values.ToList())
            if (unit.BossFlag)
                unit.ForceDie();
    }
}
