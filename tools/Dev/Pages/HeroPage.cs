using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// One hero with the three pages below. Subjects: "info", "gear", "stars", "piece" a piece of gear is chosen,
/// "attributes", "ask" the question before a new star, "starred" the star, "rest" the question before a hero leaves the
/// team. A state may follow: "stars missing" too few fragments, "stranger" somebody who isn't owned, "unlock" one who
/// can be unlocked, "resting" not in the team, and "new", "poor", "break", "top" as on the heroes' screen.
/// </summary>
public sealed class HeroPage : GamePage
{
    const string Stranger = "6600016";
    const string Resting = "6600007";

    public override string[] States =>
    [
        "gear", "stars", "piece", "attributes", "ask", "starred", "rest", "stars missing", "info stranger",
        "stars unlock", "info resting", "info top", "info unlock", "gear stranger", "gear new", "stars break",
        "stars top", "attributes top", "ask missing",
    ];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        string[] words = Subject.Split(' ');
        string state = words.ElementAtOrDefault(1) ?? "";
        GrownPlayer.Give(game, state);
        string id = state switch
        {
            "stranger" or "unlock" => Stranger,
            "resting" => Resting,
            "new" => GrownPlayer.Team[0],
            _ => GrownPlayer.Team[2],
        };
        var heroes = game.Need<RoleDataManager>();
        heroes.GetRoleData(id).fragment = state switch
        {
            "missing" or "stranger" => 18,
            "unlock" => heroes.FragmentsNeeded(id),
            _ => 60,
        };
        if (state == "resting")
            game.Need<SceneManager>().SceneSaveData.RoleUnlock.Add(id);
        game.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenRole, []);
        stage.Step(0);
        Open(game, stage, words[0], id);
    }

    static void Open(ILifeScope game, Stage stage, string subject, string id)
    {
        int page = subject switch { "gear" or "piece" => 1, "stars" or "starred" => 2, _ => 0 };
        game.Need<RoleDetailExecutor>().Show(id, page);
        stage.Step(0);
        var panel = (RoleDetailPanel)game.Need<RoleDetailExecutor>().GetPanel()!;
        switch (subject)
        {
            case "piece":
                panel.SubRoleDetailEqPanel.Slots[0].Button.onClick.Invoke();
                break;
            case "attributes":
                panel.SubRoleDetailInfo.infoBtn.onClick.Invoke();
                break;
            case "risen":
                panel.SubRoleDetailInfo.lvUpBtn.Button.onClick.Invoke();
                break;
            case "ask":
                game.Need<UpStarExecutor>().Show(id);
                break;
            case "starred":
                panel.SubRoleDetailStarPanel.upStarBtn.onClick.Invoke();
                break;
            case "rest":
                game.Need<RoleSellConfirmExecutor>().Show(null, null, id);
                break;
        }
    }
}
