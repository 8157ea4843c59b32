using Brast;
using Velloway.Ostrel;

namespace Marrowfel;

/// <summary>Stands between the game and the platform: sponsor breaks, rating, pages, purchases.</summary>
public sealed class SDKManager : AbstractSystem
{
    ISDKAdapt sdkAdapt = null!;

    protected override void OnInit() => sdkAdapt = new OstrelAdapt();

    /// <summary>Shows a sponsor break; the answer comes when it has ended or was left.</summary>
    public void ShowIncentive(Action<AdResult> action) => sdkAdapt.ShowIncentive(action);

    public bool HasIncentive() => sdkAdapt.HasIncentive();

    public bool CheckNetworkAvailable() => sdkAdapt.CheckNetworkAvailable();

    public void ShowInterstitiaLlIncentive(Action<AdResult> action) => sdkAdapt.ShowInterstitiaLlIncentive(action);

    public void Quit() => sdkAdapt.Quit();

    /// <param name="internal">The platform's own rating instead of the game's page.</param>
    public void ShowRate(bool @internal)
    {
        if (@internal)
            sdkAdapt.ShowRate();
        else
            Settings.Current.OpenPage(page => page.RateUrl);
    }

    public void ShowFeedback() => sdkAdapt.ShowFeedback();

    public void ShowPrivatePolicy() => sdkAdapt.ShowPrivatePolicy();

    public void ShowTerms() => sdkAdapt.ShowTerms();

    public void VerifyPurchase(Purchase purchase) => sdkAdapt.VerifyPurchase(purchase);

    public string GetOnlineParam(string key) => sdkAdapt.GetOnlineParam(key);
}
