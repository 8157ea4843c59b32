using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The dungeons below the tower: "new" when only one is open, "roof" at the tower's top; a dungeon's name, such as
/// "Diamond", opens its entry, with "none" behind it when nothing is left, "later" and "last" for later entries,
/// "swept" after a sweep, "fled" after a run that was cut short, "fresh" before the first run, "rules" for its rules or
/// "haul" for what it brought last.
/// </summary>
public sealed class DungeonsPage : GamePage
{
    public override string[] States =>
    [
        "new", "roof", "Diamond", "Diamond none", "Diamond rules", "Gold haul", "Abysm", "Gold later", "Gold last",
        "Diamond swept", "Gold fled", "Intensify fresh",
    ];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        game.Need<SceneManager>().Level.Value = Subject == "new" ? 90 : 400;
        var dungeons = game.Need<DuplicatesManager>();
        dungeons.SetTowerTier(Subject switch { "new" => 0, "roof" => 300, _ => 38 });
        dungeons.SetDiamondNumber(46);
        dungeons.SetDiamondTier(12);
        dungeons.SetGoldNumber(new BigNum(1_250_000));
        var kind = Enum.GetValues<DuplicatesType>().FirstOrDefault(type => Subject.StartsWith($"{type}"));
        int used = Subject.Split(' ')[^1] switch
        {
            "none" => 3,
            "last" => 2,
            "later" or "swept" or "fled" => 1,
            _ => 0,
        };
        for (int i = 0; i < used; i++)
            dungeons.DuplicatesChange(kind, isSweep: Subject.EndsWith("swept"));
        if (Subject.EndsWith("fled"))
            dungeons.SetEnterType(kind, accomplish: true);
        game.Need<GuideExecutor>().Invoke(GuideExecutor.MSG_QuitDuplicates, []);
        if (kind != 0)
            game.Need<DuplicatesTypeExecutor>().Show(kind);
        if (Subject == "new")                   // the gold mine is closed, and says so
            ((DuplicatesPanel)game.Need<DuplicatesExecutor>().GetPanel()!).DuplicatesItems[1].button.onClick.Invoke();
        if (Subject.EndsWith("rules"))
            game.Need<DuplisatesTipsExecutor>().Show(DuplisatesTipsExecutor.Rules, dungeons.GetInfo(kind));
        if (Subject.EndsWith("haul"))
            game.Need<DuplisatesTipsExecutor>().Show(DuplisatesTipsExecutor.Haul, dungeons.GetInfo(kind));
    }
}
