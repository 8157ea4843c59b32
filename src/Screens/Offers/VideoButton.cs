using Brast;
using Brast.UI;

namespace Marrowfel.UI;

/// <summary>
/// Keeps a button for a sponsor break violet while one can be had, and grey otherwise. It can be pressed always.
/// </summary>
public sealed class VideoButton : MonoBase
{
    StoreManager? storeManager;

    /// <summary>The place in the game, for reports.</summary>
    public required string Place { get; set; }

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    protected override void Woken()
    {
        storeManager ??= ThisScope.Need<StoreManager>();
        storeManager.AddIncentiveListener(Paint, true);
        storeManager.ReportOffer(Place);
    }

    protected override void Rested() => storeManager!.RemoveIncentiveListener(Paint);

    void Paint(bool isAvailable) =>
        Node.Need<IButton>().Paint(isAvailable ? ButtonColour.Sponsor : ButtonColour.Grey);
}
