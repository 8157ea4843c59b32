using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>
/// The button that raises a hero, the turret or a piece of gear. It says by how much, or that a break is due, and the
/// price.
/// </summary>
public sealed partial class LevelButton : Component
{
    public required IButton Button { get; init; }
    public required Label Text { get; init; }
    public required Label Price { get; init; }
    public required Image Currency { get; init; }

    /// <summary>What levels and breaks are paid with.</summary>
    public required Sprite LevelCurrency { get; init; }
    public required Sprite BreakCurrency { get; init; }

    /// <summary>Stands alone on the button when no price can raise anything.</summary>
    public required Label Note { get; init; }

    public void Show(LevelPath path, BigNum coins)
    {
        if (path.IsTop)
            ShowTop();
        else if (path.Dust > 0)
            ShowBreak(new BigNum(path.Dust), canPay: true);
        else if (path.IsCapped)
            ShowCapped();
        else
            ShowLevels(path.Offer(coins));
    }

    public void Show(EquipPlan plan, EEquipType slot)
    {
        var offer = plan.Offer(slot);
        if (plan.IsTop(slot))
            ShowTop();
        else if (plan.IsCapped(slot))
            ShowCapped();
        else if (plan.IsBreak(slot))
            ShowBreak(offer.Price, offer.Levels > 0);
        else
            ShowLevels(offer);
    }

    /// <summary>There is nothing more to raise.</summary>
    public void ShowTop() => ShowNote("Role_btn_full", canPress: false);

    /// <summary>The turret has to rise first; a press says so at length.</summary>
    public void ShowCapped() => ShowNote("Role_btn_turretfirst", canPress: true);

    public void ShowBreak(BigNum price, bool canPay)
    {
        HideNote();
        Text.Text = I18n.GetText("Role_btn_recurrent");
        Price.Text = price.ToString();
        Currency.Sprite = BreakCurrency;
        Button.Paint(canPay ? ButtonColour.Orange : ButtonColour.Grey);
    }

    public void ShowLevels(LevelOffer offer)
    {
        HideNote();
        Text.Text = offer.Levels > 0
            ? I18n.GetFormattedText("Role_btn_levelup2", offer.Levels)
            : I18n.GetText("Role_btn_levelup");
        Price.Text = offer.Price.ToString();
        Currency.Sprite = LevelCurrency;
        Button.Paint(offer.Levels > 0 ? ButtonColour.Green : ButtonColour.Grey);
    }

    void ShowNote(string key, bool canPress)
    {
        Button.interactable = canPress;
        Text.Node.Active = Price.Node.Active = Currency.Node.Active = false;
        Note.Text = I18n.GetText(key);
        Button.Paint(ButtonColour.Grey);
    }

    void HideNote()
    {
        Button.interactable = true;
        Text.Node.Active = Price.Node.Active = Currency.Node.Active = true;
        Note.Text = "";
    }
}
