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
        HideFire();
        SceneSaveData.reopen = false;
        SaveData();
        ClearScene(true);
        LoadScene(false, false, false);
    }

    /// <summary>Until the player wants the stage again, its waves are of dummies, beside the camp fire.</summary>
    void AwaitReopen()
    {
        isAtCamp = false;
        isPractice = SceneSaveData.reopen && !dungeonManager.DungeonFlag;
        sceneExecutor.Invoke(SceneExecutor.Msg_ReopenDungeon, [isPractice]);
        if (isPractice)
            ShowFire(PracticeFirePos);
        else
            HideFire();
    }
}
