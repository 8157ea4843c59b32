using Brast;

namespace Marrowfel;

// Sponsor breaks: panels offer something for them, and hear whether one can be had.
partial class StoreManager
{
    /// <summary>A sponsor break can be had now.</summary>
    public bool hasVideo { get; private set; }

    /// <summary>Listens to whether a sponsor break can be had; an action is listed once.</summary>
    /// <param name="invoke">Tells all listeners now.</param>
    public void AddIncentiveListener(Action<bool> action, bool invoke) => Unbuilt.Asked(this);

    public void RemoveIncentiveListener(Action<bool> action) => Unbuilt.Asked(this);

    /// <summary>Shows a sponsor break and tells whether it was watched to the end.</summary>
    /// <param name="adId">The place in the game, for reports.</param>
    /// <param name="profitPair">What the break will give, for reports.</param>
    public void ShowIncentiveVideo(
        Action<bool>? action, string adId, IReadOnlyDictionary<EProfitEventType, float>? profitPair) =>
        Unbuilt.Asked(this);
}
