using Host;

namespace Velloway.Ostrel;

/// <summary>Passes everything on to the platform that the game runs on.</summary>
public sealed class OstrelAdapt : ISDKAdapt
{
    static Ostrel Sdk => Ostrel.Instance;

    public bool CheckNetworkAvailable() => Sdk.CheckNetworkAvailable();

    public bool HasIncentive() => Sdk.HasAd(AdType.VIDEO);

    public void ShowIncentive(Action<AdResult> action) => Sdk.ShowAd(AdType.VIDEO, action);

    public bool HasInterstitiaLlIncentive() => Sdk.HasAd(AdType.INTERSTITIAL);

    public void ShowInterstitiaLlIncentive(Action<AdResult> action) => Sdk.ShowAd(AdType.INTERSTITIAL, action);

    public void Quit() => Sdk.Exit(App.Current.Quit);

    public void ShowRate() => Sdk.Rate();

    public void ShowFeedback() => Sdk.ShowFeedback();

    public void ShowPrivatePolicy() => Sdk.ShowPrivatePolicy();

    public void ShowTerms() => Sdk.ShowTerms();

    public void VerifyPurchase(Purchase purchase) => Sdk.VerifyPurchase(purchase);

    public string GetOnlineParam(string name) => Sdk.GetOnlineParam(name);
}
