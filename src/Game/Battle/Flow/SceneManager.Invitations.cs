using Brast;
using Brast.UI;
using Marrowfel.UI;

namespace Marrowfel;

// Windows that come uncalled: each once, between two fights, and only when nothing else is open. What couldn't come
// waits for the next stage.
partial class SceneManager
{
    /// <summary>The stage at which players are asked once how they like the game.</summary>
    const int PopRateLimit = 70;

    /// <summary>No second one comes after the same stage, and none when the game starts.</summary>
    int invitedStage;

    void StepInvitations()
    {
        if (invitedStage == Level.Value || SceneState.Value != ESceneState.Loading || !IsPlayerFree())
            return;
        invitedStage = Level.Value;
        Invite();
    }

    bool IsPlayerFree() =>
        !dungeonManager.DungeonFlag
        && tutorialManager.CurrentTutMode == null
        && ThisScope.Need<CasinoManager>().IsInSight.Value
        && !ThisScope.Need<UISystem>().HasWindow;

    void Invite()
    {
        if (!OfferStarter() && !storeManager.StartPromotion(SceneSaveData.LevelIndex))
            AskForRating();
    }

    /// <summary>When the hero on trial has left.</summary>
    bool OfferStarter()
    {
        var record = tutorialManager.TutorialSaveData;
        if (record.OnFirstBuy != LoanIsOver || record.Starter || storeManager.NextFirstBuy == null)
            return false;
        record.Starter = true;
        tutorialManager.SaveData();
        ThisScope.Need<FirstBuyExecutor>().Show();
        return true;
    }

    void AskForRating()
    {
        var record = tutorialManager.TutorialSaveData;
        if (record.PopRate || SceneSaveData.LevelIndex < PopRateLimit)
            return;
        record.PopRate = true;
        tutorialManager.SaveData();
        ThisScope.Need<RateExecutor>().Show();
    }
}
