using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Sells all rewards of sponsor breaks without the breaks. Pressing its button closes it.</summary>
public sealed partial class RemoveADPanel : UIPanel
{
    public const string ID = "shop_noapp_1";

    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label nameText = null!;
    public Label titleText = null!;
    public Label noteText = null!;
    public PriceTag price = null!;

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        ThisScope.Need<EventManager>().ReportSale(ID);
    }

    protected override void UpdateText()
    {
        nameText.Text = I18n.GetText("Main_btn_noad");
        titleText.Text = I18n.GetText("Main_text_closeads");
        noteText.Text = I18n.GetText("Practice_des_free");
        price.Show(Payment.Money, ThisScope.Need<StoreManager>().PriceOf(ID));
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgClose);
        price.Button.onClick.AddListener(() =>
        {
            Close();
            ThisScope.Need<StoreManager>().BuyProductByID(ID);
        });
    }

    protected override void Close() => Executor.Hide(true, false);
}
