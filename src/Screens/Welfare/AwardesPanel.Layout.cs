using Host;

namespace Marrowfel.UI;

partial class AwardesPanel
{
    const float Middle = 94;
    const float KeyY = -650;
    const float KeyStep = 202;

    public static Node Template()
    {
        var root = Kit.Popup<AwardesPanel>(out var panel);
        panel.bgClose = root.Ground();
        var hub = panel.TweenTarget = root.Box(0, 0, 0, 0, "hub");
        var window = hub.Frame(0, Middle, 1000, 1270);
        (AwardesPanelType Type, string Icon, string Name, WelfarePage Page)[] pages =
        [
            (AwardesPanelType.signin, "welfare", "Main_btn_sign", SubSigninPanle.In(window)),
            (AwardesPanelType.giftPack, "gift", "Store_btn_giftpack", SubGiftPackPanle.In(window)),
            (AwardesPanelType.privitege, "card", "Store_btn_privilege", SubPrivitegePanle.In(window)),
            (AwardesPanelType.vip, "crown", "Store_btn_vip", SubVipPanle.In(window)),
            (AwardesPanelType.prizeWheel, "wheel", "Main_btn_wheel", PrizeWheelPanel.In(window)),
        ];
        panel.titleText = window.Ribbon(0, 634, 600);
        panel.closeBtn = window.CloseButton(478, 618);
        float first = -(pages.Length - 1) / 2f * KeyStep;
        panel.keys = [.. pages.Select((page, i) =>
            WelfareKey.In(hub, first + i * KeyStep, KeyY, page.Type, page.Icon, page.Name, page.Page))];
        return root;
    }
}
