namespace Velloway.Ostrel;

/// <summary>Hears what happens to advertisements.</summary>
public interface AdListener
{
    void OnAdShow(Ad ad);
    void OnAdClicked(Ad ad);
    void OnAdClosed(Ad ad);
    void OnAdRewarded(Ad ad);
    void OnAdRevenue(Ad ad);
}
