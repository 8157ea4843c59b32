using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// Now and then a bubble with a prize floats over the battle.
partial class SceneManager
{
    float OnAdTime;

    public bool ExistAd { get; private set; }

    /// <summary>The prize of the bubble that is shown, or was shown last.</summary>
    public int adId { get; private set; }

    /// <summary>Bubbles since the last one that nobody wanted.</summary>
    public int noGetAdCount { get; private set; }

    /// <summary>Takes the bubble away, and waits anew for the next.</summary>
    public void ClearAd()
    {
        ExistAd = false;
        OnAdTime = 0;
        sceneExecutor.Invoke(SceneExecutor.MSG_CloseFlyAd, []);
    }

    /// <summary>The player took the prize; each can be had so many times only.</summary>
    public void UpdateFlyAdValue()
    {
        SceneSaveData.flyAdTime[adId] = SceneSaveData.flyAdTime.GetValueOrDefault(adId) + 1;
        SaveData();
    }

    void StepFlyAd(float time)
    {
        if (SceneSaveData.LevelIndex < FlyBox)
            return;
        OnAdTime += time;
        if (OnAdTime < (ExistAd ? FlyAdCloseTime : FlyAdTime))
            return;
        OnAdTime = 0;
        if (!ExistAd)
        {
            NewAd();
            return;
        }
        ClearAd();
        noGetAdCount = 0;
    }

    void NewAd()
    {
        var prizes = assetsManager.FlyItems
            .FindAll(row => SceneSaveData.flyAdTime.GetValueOrDefault(row.Id) < row.Limit);
        if (prizes.Count == 0)
            return;
        noGetAdCount++;
        adId = prizes[MathUtils.GetRandomByWeight(prizes.ConvertAll(row => row.Weight))].Id;
        ExistAd = true;
        sceneExecutor.Invoke(SceneExecutor.MSG_OpenFlyAd, []);
    }
}
