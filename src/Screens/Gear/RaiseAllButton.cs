using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>Raises all three pieces of a hero's gear with one press, and says what that costs.</summary>
public sealed class RaiseAllButton : Component
{
    public required IButton Button { get; init; }
    public required Label Text { get; init; }
    public required Label Price { get; init; }
    public required Image Currency { get; init; }
    public required Node Mark { get; init; }

    public static RaiseAllButton In(
        Node parent, float x, float y, float width, float height, float textSize)
    {
        var button = parent.PriceButton(
            ButtonColour.Green, x, y, width, height, out var text, out var price, out var currency, "stone", textSize);
        return button.Node.Add(new RaiseAllButton
        {
            Button = button,
            Text = text,
            Price = price,
            Currency = currency,
            Mark = button.Node.Mark(width / 2 - 11, height / 2 - 10),
        });
    }

    /// <summary>The price of what a press brings; without any, that of the cheapest next level.</summary>
    public void Show(EquipPlan plan)
    {
        bool isTop = EquipSlots.Worn.All(plan.IsTop);
        bool isHeld = EquipSlots.Worn.All(slot => plan.IsTop(slot) || plan.IsCapped(slot));
        Text.Text = I18n.GetText("Equip_btn_onelevelup");
        Button.interactable = !isTop;
        Currency.Node.Active = !isHeld;
        if (isHeld)
        {
            Price.Text = I18n.GetText(isTop ? "Role_btn_full" : "Role_btn_turretfirst");
            Mark.Active = false;
            Button.Paint(ButtonColour.Grey);
            return;
        }
        var offers = plan.OfferAll();
        var paid = offers.Values.Where(offer => offer.Levels > 0).Select(offer => offer.Price.ToDouble()).ToArray();
        bool isAny = paid.Length > 0;
        var next = offers.Where(offer => !plan.IsTop(offer.Key) && !plan.IsCapped(offer.Key))
            .Select(offer => offer.Value.Price.ToDouble());
        double price = isAny ? paid.Sum() : next.Min();
        Price.Text = new BigNum(price, 0).ToString();
        Mark.Active = isAny;
        Button.Paint(isAny ? ButtonColour.Green : ButtonColour.Grey);
    }
}
