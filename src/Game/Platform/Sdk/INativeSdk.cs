namespace Velloway.Ostrel;

/// <summary>
/// What the platform below the game does for it. Answers come back as messages to <see cref="Ostrel"/>. A shop's or an
/// advertiser's own service would take this place.
/// </summary>
public interface INativeSdk
{
    /// <summary>Afterwards the platform reports once that its launch is complete.</summary>
    void Init();

    /// <summary>Where this copy of the game came from.</summary>
    string GetChannel();

    /// <summary>A parameter that is set from outside; "" when there is none.</summary>
    string GetOnlineParam(string key);

    void SetUserProperty(string endPoint, string key, string value);
    void TrackEvent(string endPoint, string key, string parameters);
    void ReportException(string message);

    bool HasAd(string type);
    void ShowAd(string type, string callbackId);

    bool CheckNetworkAvailable();
    void Rate();
    void ShowFeedback();
    void ShowPrivatePolicy();
    void ShowTerms();
    void VerifyPurchase(string purchase);

    /// <summary>Asks whether to leave; an answer means yes.</summary>
    void Exit(string callbackId);
}
