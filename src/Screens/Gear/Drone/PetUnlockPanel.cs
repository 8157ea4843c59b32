using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Offers the drone to a player who has none.</summary>
public sealed partial class PetUnlockPanel : UIPanel
{
    const string id = "shop_uav_1";

    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label titleText1 = null!;
    public Label titleText2 = null!;
    public PriceTag shop = null!;

    public override void Invoke(int msgID, object?[] args)
    {
        if (msgID == PetUnlockExecutor.unLock)
            Close();
    }

    protected override void UpdateText()
    {
        titleText1.Text = I18n.GetText("Main_des_UAVunlock2");
        titleText2.Text = I18n.GetText("Main_des_UAVunlock3");
        shop.Show(Payment.Money, ThisScope.Need<StoreManager>().PriceOf(id));
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgClose);
        shop.Button.onClick.AddListener(Buy);
    }

    protected override void Close() => Executor.Hide(true, false);

    void Buy()
    {
        Close();
        ThisScope.Need<StoreManager>().BuyProductByID(id);
    }
}
