using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Costumes that can't be bought, only won: for nothing, and then for sponsor breaks.</summary>
public sealed class SkinGoodsOption : CostumeGoodsOption
{
    protected override void ShowPrice()
    {
        var (left, isForBreak) = Store.CostumeTries(Costume);
        prices[0].Show(
            left == 0 ? Payment.Gone : isForBreak ? Payment.Sponsor : Payment.Free,
            I18n.GetFormattedText("Store_btn_trial1", left));
    }

    protected override void Take() => Store.TryCostume(Costume, Refresh);
}
