using Brast;
using Host;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// Now and then a bubble with a prize floats over the battle.
partial class SceneManager
{
    const int BubblesToLuck = 3;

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

    /// <summary>
    /// The bubble's prize becomes the player's, and a window shows it. Each can be had so many times only. From the
    /// third bubble in a row on, a sponsor break may bring more.
    /// </summary>
    /// <returns>False when the bubble has gone.</returns>
    public bool CatchGift()
    {
        if (!ExistAd)
            return false;
        var prize = assetsManager.FlyItems.Find(row => row.Id == adId)!;
        bool isRich = noGetAdCount >= BubblesToLuck && App.Current.Random.NextSingle() > 0.5f;
        int factor = (int)assetsManager.ConstantConfigPair[isRich ? "29" : "28"].value;
        int coins = ThisScope.Need<CasinoManager>().GetCurrentAlchemy().coin1;
        var gift = new FlyingGift(ThisScope, prize, coins, factor);
        UpdateFlyAdValue();
        ClearAd();
        ThisScope.Need<FlyAdExecutor>().Show(gift);
        return true;
    }

    void UpdateFlyAdValue()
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
