using Art;
using Host;

namespace Dev.Pages;

/// <summary>A scene with a fight in front of it: is the road quiet, does every unit stand out?</summary>
public sealed class SceneryPage : Page
{
    public override void Build(Stage stage)
    {
        var fight = new Fight(stage, Subject == "" ? Scene.All[0] : Scene.Find(Subject));
        fight.PutTeam();
        fight.PutMonsters();
        fight.Make();
    }
}
