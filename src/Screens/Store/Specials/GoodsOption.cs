using Art;
using Brast;
using Host;

namespace Marrowfel.UI;

/// <summary>A large card of the specials: name, picture, a line about it, and one or two prices.</summary>
public abstract class GoodsOption : MonoBase
{
    public const float Width = 452;
    public const float Height = 620;

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    public Label titleText = null!;
    public Label guideText = null!;

    /// <summary>Where the goods stand.</summary>
    public Node picture = null!;
    public PriceTag[] prices = [];

    protected StoreManager Store => ThisScope.Need<StoreManager>();
    protected AssetsManager Assets => ThisScope.Need<AssetsManager>();

    /// <param name="quality">The colour of the card, 1 to 6.</param>
    /// <param name="prices">How many buttons it has.</param>
    public static T In<T>(Node parent, float x, float y, int quality, int prices) where T : GoodsOption, new()
    {
        const float Room = Width - 52;
        float width = (Room - (prices - 1) * 12) / prices;
        var card = parent.Picture($"frame/{quality} light", x, y, Width, Height).Node;
        card.Shine(0, 70, 380, Palette.OffWhite.WithAlpha(140));
        var option = new T
        {
            titleText = card.Title(0, 258, Room, 36),
            picture = card.Box(0, 70, 0, 0, "picture"),
            guideText = card.Heading(0, -118, Room, 25, side: Side.Middle),
            prices =
            [
                .. Enumerable.Range(0, prices)
                    .Select(i => PriceTag.In(card, (i - (prices - 1) / 2f) * (width + 12), -228, width, 108, 32)),
            ],
        };
        return card.Add(option);
    }

    /// <summary>Shows the goods as they are now, in the language of now.</summary>
    public abstract void Refresh();
}
