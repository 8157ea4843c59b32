using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// Runs through the dungeons. Subjects: "gold", "diamond", "stone", "abyss", "tower"; "blessing" the choice after a
/// floor, "blessings" those of a run, "rest" energy left after the fight, "won" what the reel has brought, "leave" the
/// question.
/// </summary>
public sealed class DungeonPage : GamePage
{
    public override string[] States =>
        ["gold", "stone", "abyss", "tower", "blessing", "blessings", "rest", "won", "leave"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        game.Need<ResourceExecutor>().Show();
        var dungeon = game.Need<DungeonManager>();
        var kind = Subject switch
        {
            "gold" => EDungeonType.Gold,
            "stone" => EDungeonType.Stone,
            "abyss" or "blessing" or "blessings" => EDungeonType.Equip,
            "tower" => EDungeonType.Tower,
            _ => EDungeonType.Diamond,
        };
        // So that a floor with three prizes comes into sight.
        if (kind == EDungeonType.Tower)
            game.Need<DuplicatesManager>().SetTowerTier(7);
        dungeon.LoadDungeon(kind);
        game.Need<DuplicatesBattleExecutor>().Show(kind);
        Step(stage, 6);
        if (Subject is "rest" or "won")
            dungeon.Energy.Value = 8;
        if (Subject == "rest")
            dungeon.GameOver(EDungeonResult.Failed);
        if (Subject is "rest" or "won" or "")
            Step(stage, 2);
        var panel = (DuplicatesBattlePanel)game.Need<DuplicatesBattleExecutor>().GetPanel()!;
        if (kind == EDungeonType.Equip && Subject != "abyss" || Subject == "abyss")
            Win(game, stage);
        if (Subject is "abyss" or "blessings")
        {
            ((DuplicatesintensifyPanel)game.Need<DuplicatesintensifyExecutor>().GetPanel()!).closeBut.onClick.Invoke();
            Step(stage, 5);
        }
        if (Subject == "won")
        {
            panel.reel.ShowEnergy();
            panel.reel.goBut.onClick.Invoke();
            Step(stage, 1.2f);
        }
        if (Subject == "blessings")
            panel.descent.buffInfoBut.onClick.Invoke();
        if (Subject == "leave")
            panel.Escape();
    }

    static void Win(ILifeScope game, Stage stage)
    {
        foreach (var unit in game.Need<SceneManager>().HeroUnits.Values.Where(unit => unit.TeamID == SceneManager.TeamMonster).ToList())
            unit.ForceDie();
        Step(stage, 3);
    }

    static void Step(Stage stage, float seconds)
    {
        for (float time = 0; time < seconds; time += 1 / 60f)
            stage.Step(1 / 60f);
    }
}
