namespace Velloway.Ostrel;

/// <summary>What the game's managers and panels ask of a platform.</summary>
public interface ISDKAdapt
{
    bool CheckNetworkAvailable();
    bool HasIncentive();
    void ShowIncentive(Action<AdResult> action);
    bool HasInterstitiaLlIncentive();
    void ShowInterstitiaLlIncentive(Action<AdResult> action);
    void Quit();
    void ShowRate();
    void ShowFeedback();
    void ShowPrivatePolicy();
    void ShowTerms();
    void VerifyPurchase(Purchase purchase);
    string GetOnlineParam(string name);
}
