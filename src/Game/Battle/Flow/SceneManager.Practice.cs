using Marrowfel.UI;

namespace Marrowfel;

// After a defeat the team practises with dummies until the player wants the stage again.
partial class SceneManager
{
    /// <summary>The look of all that is practised on.</summary>
    const string deadman = "BS_small_Woodpile_Ani";

    /// <summary>Leaves the practice, and fights the stage again.</summary>
    public void RestartChallenge()
    {
        sceneExecutor.Invoke(SceneExecutor.Msg_ReopenDungeon, [false]);
        TakeBackWidgets();
        ShowFire(false);
        SceneSaveData.reopen = false;
        SaveData();
        ClearScene(true);
        LoadScene(false, false, false);
    }

    /// <summary>Whether the stage is to be practised, which then has begun.</summary>
    bool AwaitReopen()
    {
        isAtCamp = false;
        bool isPractising = SceneSaveData.reopen && !dungeonManager.DungeonFlag;
        sceneExecutor.Invoke(SceneExecutor.Msg_ReopenDungeon, [isPractising]);
        ShowFire(isPractising);
        if (isPractising)
            PracticeSceneLoaded();
        return isPractising;
    }

    /// <summary>A wave like the real one, of dummies that stand still.</summary>
    void PracticeSceneLoaded()
    {
        ClearScene(true);
        RestorationRoleIndex = 0;
        foreach (string id in SeatedHeroes())
            SpawnRole(id);
        CountTeam();
        PlaceWave(isPractice: true);
    }
}
