using Art;
using Brast;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Costumes for money, which the first hero of the team tries on.</summary>
public class CostumeGoodsOption : GoodsOption
{
    /// <summary>Those that the arrows lead through.</summary>
    public string[] goods = [];

    /// <summary>The text about them.</summary>
    public string guide = "";

    /// <summary>Who wears what.</summary>
    readonly Dictionary<(string, string), Func<Figure>> looks = [];
    Node? figure;
    int index;

    protected string Costume => goods[index];

    public override void Refresh()
    {
        titleText.Text = I18n.GetText("Store_text_skingift");
        guideText.Text = I18n.GetText(guide);
        if (Store.HasCostume(Costume))
            prices[0].Show(Payment.Gone, I18n.GetText("Main_btn_purchased"));
        else
            ShowPrice();
    }

    protected virtual void ShowPrice() => prices[0].Show(Payment.Money, Store.PriceOf(Costume));

    protected virtual void Take() => Store.BuyProductByID(Costume);

    protected override void Created()
    {
        Turn(0);
        Node.IconButton(ButtonColour.Violet, "previous", -172, 70, 76).onClick.AddListener(() => Turn(-1));
        Node.IconButton(ButtonColour.Violet, "next", 172, 70, 76).onClick.AddListener(() => Turn(1));
        prices[0].Button.onClick.AddListener(() =>
        {
            if (!Store.HasCostume(Costume))
                Take();
        });
    }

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
}
