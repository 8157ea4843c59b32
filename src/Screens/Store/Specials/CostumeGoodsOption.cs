using Art;
using Brast;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>
/// Costumes, which the first hero of the team tries on. They are paid for, or won for nothing and for sponsor breaks.
/// </summary>
public sealed class CostumeGoodsOption : GoodsOption
{
    /// <summary>Those that the arrows lead through.</summary>
    public string[] goods = [];

    /// <summary>The text about them.</summary>
    public string guide = "";

    /// <summary>They can't be bought, only won.</summary>
    public bool isWon;

    /// <summary>Who wears what.</summary>
    readonly Dictionary<(string, string), Func<Figure>> looks = [];
    Node? figure;
    int index;

    string Costume => goods[index];

    public override void Refresh()
    {
        titleText.Text = I18n.GetText("Store_text_skingift");
        guideText.Text = I18n.GetText(guide);
        if (Store.HasCostume(Costume))
            prices[0].Show(Payment.Gone, I18n.GetText("Main_btn_purchased"));
        else if (isWon)
            ShowTries(Store.CostumeTries(Costume));
        else
            prices[0].Show(Payment.Money, Store.PriceOf(Costume));
    }

    protected override void Created()
    {
        Turn(0);
        Node.IconButton(ButtonColour.Violet, "previous", -172, 70, 76).onClick.AddListener(() => Turn(-1));
        Node.IconButton(ButtonColour.Violet, "next", 172, 70, 76).onClick.AddListener(() => Turn(1));
        prices[0].Button.onClick.AddListener(Take);
    }

    void ShowTries((int Left, bool IsForBreak) tries) => prices[0].Show(
        tries.Left == 0 ? Payment.Gone : tries.IsForBreak ? Payment.Sponsor : Payment.Free,
        I18n.GetFormattedText("Store_btn_trial1", tries.Left));

    /// <summary>After the last costume comes the first.</summary>
    void Turn(int way)
    {
        index = (index + way + goods.Length) % goods.Length;
        figure?.Destroy();
        string costume = Costume;
        string wearer = ThisScope.Need<SceneManager>().Team.FirstOrDefault() ?? Assets.RoleDatas[0].ID;
        if (!looks.TryGetValue((wearer, costume), out var look))
            looks.Add((wearer, costume), look = () => Costumes.Dress(wearer, costume));
        figure = picture.Effect(look, 0, -150, 0.88f).Node;
        Refresh();
    }

    void Take()
    {
        if (Store.HasCostume(Costume))
            return;
        if (isWon)
            Store.TryCostume(Costume, Refresh);
        else
            Store.BuyProductByID(Costume);
    }
}
