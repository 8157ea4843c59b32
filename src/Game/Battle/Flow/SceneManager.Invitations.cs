using Brast;
using Brast.UI;
using Host;
using Marrowfel.UI;

namespace Marrowfel;

// Windows that come uncalled: each once, after a victory, and only when nothing else is open. The next fight waits for
// the answer. What couldn't come waits for the next stage.
partial class SceneManager
{
    /// <summary>The stage at which players are asked once how they like the game.</summary>
    const int PopRateLimit = 70;

    /// <summary>Seconds for an answer. Whoever gives none isn't there, and the team goes on.</summary>
    const float InvitationTime = 45;

    /// <summary>Seconds without a press, so that no window opens under a finger.</summary>
    const float Calm = 1;

    // Seconds for which nothing is offered to whoever has come back, or has just answered.
    const float Welcome = 60;
    const float Peace = 180;

    /// <summary>Nothing is offered before, by the time of the stage.</summary>
    double peaceUntil = Welcome;

    /// <summary>A stage was won, and nothing has come since.</summary>
    bool mayInvite;

    UIExecutor? invitation;
    float invitationTime;

    /// <summary>Begins the fight that the invitation holds up.</summary>
    Action? heldFight;

    /// <param name="deltaTime">Of the player, not of the battle.</param>
    void StepInvitations(float deltaTime)
    {
        if (invitation != null)
        {
            AwaitAnswer(invitation, deltaTime);
            return;
        }
        if (!mayInvite || SceneState.Value != ESceneState.Loading || !IsPlayerFree()
            || Host.Stage.Current.Pointer.RestedFor < Calm)
            return;
        mayInvite = false;
        invitation = Invite();
        invitationTime = 0;
    }

    /// <summary>
    /// Shows what has piled up since the last visit. Nobody should find that he has lost a fight meanwhile.
    /// </summary>
    void WelcomeBack()
    {
        invitation = ThisScope.Need<OfflineExecutor>();
        invitationTime = 0;
        invitation.Show();
    }

    /// <summary>What the answer opens belongs to it, such as a sponsor break and its reward.</summary>
    void AwaitAnswer(UIExecutor window, float deltaTime)
    {
        invitationTime += deltaTime;
        bool isWaiting = ThisScope.Need<UISystem>().HasWindow && invitationTime < InvitationTime;
        if (isWaiting && ThisScope.Need<CasinoManager>().IsInSight.Value)
            return;
        // What has piled up waits until it is collected, also when the fight doesn't.
        if (window.IsShown && window is not OfflineExecutor)
            window.Hide(destroy: true, hard: false);
        invitation = null;
        KeepPeace(Peace);
        heldFight?.Invoke();
        heldFight = null;
    }

    /// <summary>Begins a fight now, or when the player has answered.</summary>
    void AfterInvitation(Action fight)
    {
        if (invitation == null)
            fight();
        else
            heldFight = fight;
    }

    /// <summary>Nothing is sold to somebody who has just lost, and legend time is short.</summary>
    bool IsPlayerFree() =>
        !dungeonManager.DungeonFlag
        && ThisScope.Need<CasinoManager>().LegendTimeLeft() <= TimeSpan.Zero
        && !SceneSaveData.reopen
        && tutorialManager.CurrentTutMode == null
        && IsPlayerWatching;

    /// <summary>The battle is in front.</summary>
    bool IsPlayerWatching =>
        ThisScope.Need<CasinoManager>().IsInSight.Value && !ThisScope.Need<UISystem>().HasWindow;

    void Returned(bool isBack)
    {
        if (isBack)
            KeepPeace(Welcome);
    }

    void KeepPeace(float seconds) => peaceUntil = Math.Max(peaceUntil, Host.Stage.Current.Time + seconds);

    /// <returns>What has opened.</returns>
    UIExecutor? Invite()
    {
        if (CelebrateWorld())
            return ThisScope.Need<RoundWorldExecutor>();
        if (Host.Stage.Current.Time < peaceUntil)
            return null;
        if (IsOpen(Feature.Battery) && fortManager.IntroduceBatteries())
            return ThisScope.Need<BatteryExecutor>();
        if (OfferStarter())
            return ThisScope.Need<FirstBuyExecutor>();
        if (storeManager.StartPromotion(SceneSaveData.LevelIndex))
            return ThisScope.Need<PromotionExecutor>();
        return AskForRating() ? ThisScope.Need<RateExecutor>() : null;
    }

    /// <summary>The loading screen shows the same picture from now on.</summary>
    bool CelebrateWorld()
    {
        var record = tutorialManager.TutorialSaveData;
        if (record.RoundWorld || !HasWonAllPlaces)
            return false;
        record.RoundWorld = true;
        tutorialManager.SaveData();
        App.Current.Preferences.Set(WonWorld, SceneMap);
        ThisScope.Need<RoundWorldExecutor>().Show();
        return true;
    }

    /// <summary>When the hero on trial has left.</summary>
    bool OfferStarter()
    {
        var record = tutorialManager.TutorialSaveData;
        if (record.OnFirstBuy != TutorialSaveData.LoanIsOver || record.Starter || storeManager.NextFirstBuy == null)
            return false;
        record.Starter = true;
        tutorialManager.SaveData();
        ThisScope.Need<FirstBuyExecutor>().Show();
        return true;
    }

    bool AskForRating()
    {
        var record = tutorialManager.TutorialSaveData;
        if (record.PopRate || SceneSaveData.LevelIndex < PopRateLimit)
            return false;
        record.PopRate = true;
        tutorialManager.SaveData();
        ThisScope.Need<RateExecutor>().Show();
        return true;
    }
}
