using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>The button that raises a hero or the turret: it says by how much, or that a break is due, and the price.</summary>
public sealed partial class LevelButton : Component
{
    public required IButton Button { get; init; }
    public required Label Text { get; init; }
    public required Label Price { get; init; }
    public required Image Currency { get; init; }

    /// <summary>Stands alone on the button at the top level.</summary>
    public required Label Top { get; init; }

    public void Show(LevelPath path, BigNum coins)
    {
        bool isTop = path.IsTop;
        Button.interactable = !isTop;
        Text.Node.Active = Price.Node.Active = Currency.Node.Active = !isTop;
        Top.Text = isTop ? I18n.GetText("Role_btn_full") : "";
        if (isTop)
            Button.Paint(ButtonColour.Grey);
        else if (path.Dust > 0)
            ShowBreak(new BigNum(path.Dust));
        else
            ShowLevels(path.Offer(coins));
    }

    void ShowBreak(BigNum price)
    {
        Text.Text = I18n.GetText("Role_btn_recurrent");
        Price.Text = price.ToString();
        Currency.Sprite = Kit.Sprite("icon/dust");
        Button.Paint(ButtonColour.Orange);
    }

    void ShowLevels(LevelOffer offer)
    {
        bool hasLevels = offer.Levels > 0;
        Text.Text = hasLevels
            ? I18n.GetFormattedText("Role_btn_levelup2", offer.Levels)
            : I18n.GetText("Role_btn_levelup");
        Price.Text = offer.Price.ToString();
        Currency.Sprite = Kit.Sprite("icon/coin");
        Button.Paint(hasLevels ? ButtonColour.Green : ButtonColour.Grey);
    }
}
