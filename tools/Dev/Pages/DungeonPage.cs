using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// Runs through the dungeons. Subjects: "gold" with the list of what was won, "diamond", "stone" without energy,
/// "abyss", "tower"; "blessing" the choice after a floor, "blessings" those of a run, "rest" energy left after the
/// fight, "won" what the last spin has brought, "auto" it goes on by itself, "leave" the question before one goes, with
/// another word behind it where that run asks otherwise.
/// </summary>
public sealed class DungeonPage : GamePage
{
    public override string[] States =>
    [
        "gold", "stone", "abyss", "tower", "blessing", "blessings", "rest", "won", "auto", "leave", "leave gold",
        "leave tower", "leave rest",
    ];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        string moment = Subject.Split(' ')[^1];
        GrownPlayer.Give(game, "");
        game.Need<ResourceExecutor>().Show();
        var dungeon = game.Need<DungeonManager>();
        var kind = moment switch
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
        if (moment == "blessing")
            game.Need<RoleDataManager>().RemoveRoleFormation(GrownPlayer.Team[1]);
        dungeon.LoadDungeon(kind);
        game.Need<DuplicatesBattleExecutor>().Show(kind);
        Step(stage, 6);
        if (moment is "rest" or "won" or "auto")
            dungeon.Energy.Value = moment == "won" ? 1 : 8;
        if (moment == "gold")
            dungeon.GoldAmount.Value = new(5400);
        if (moment == "rest")
            dungeon.GameOver(EDungeonResult.Failed);
        if (moment is "rest" or "won" or "")
            Step(stage, 2);
        var panel = (DuplicatesBattlePanel)game.Need<DuplicatesBattleExecutor>().GetPanel()!;
        if (kind == EDungeonType.Equip)
            Win(game, stage);
        if (moment is "abyss" or "blessings")
        {
            ((DuplicatesintensifyPanel)game.Need<DuplicatesintensifyExecutor>().GetPanel()!).closeBut.onClick.Invoke();
            Step(stage, 5);
        }
        if (moment == "won")
        {
            panel.reel.ShowEnergy();
            panel.reel.goBut.onClick.Invoke();
            Step(stage, 1.2f);
        }
        if (moment == "auto")
            panel.reel.goBut.Node.Need<LongPress>().Held();
        if (moment is "abyss" or "blessings")
            GiveMany(game, panel);
        if (moment == "blessings")
            ShowLast(game, stage, panel);
        if (moment == "stone")
        {
            dungeon.Energy.Value = 0;
            panel.reel.goBut.onClick.Invoke();
        }
        if (Subject == "gold")
            panel.boxBut.onClick.Invoke();
        if (Subject.StartsWith("leave"))
            panel.Escape();
    }

    /// <summary>More blessings than there is room for.</summary>
    static void GiveMany(ILifeScope game, DuplicatesBattlePanel panel)
    {
        var dungeon = game.Need<DungeonManager>();
        for (int floor = 0; floor < 3; floor++)
            dungeon.intensifyList.AddRange(dungeon.GetList());
        panel.descent.ShowFloor();
    }

    static void ShowLast(ILifeScope game, Stage stage, DuplicatesBattlePanel panel)
    {
        panel.descent.buffInfoBut.onClick.Invoke();
        stage.Step(0);
        var list = ((DuplicatesintensifyShowPanel)game.Need<DuplicatesintensifyShowExecutor>().GetPanel()!).pageList;
        list.MoveToItemByIndex(game.Need<DungeonManager>().intensifyList.Count - 1);
    }

    static void Win(ILifeScope game, Stage stage)
    {
        foreach (var unit in game.Need<SceneManager>().HeroUnits.Values.ToList())
            if (unit.TeamID == SceneManager.TeamMonster)
                unit.ForceDie();
        Step(stage, 3);
    }

    static void Step(Stage stage, float seconds)
    {
        for (float time = 0; time < seconds; time += 1 / 60f)
            stage.Step(1 / 60f);
    }
}
