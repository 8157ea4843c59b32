using Art;
using Host;

namespace Marrowfel.UI;

partial class AdBuffPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<AdBuffPanel>(out var panel);
        var window = root.Window(1000, 1110, out panel.titleText, out panel.CloseBut, out panel.bgClose);
        panel.TweenTarget = window;
        panel.cards =
        [
            BoostCard.In(window, -312, 150, "coin", EventManager.VL_ad_CoinBuff),
            BoostCard.In(window, 0, 150, "attack", EventManager.VL_ad_AtkBuff),
            BoostCard.In(window, 312, 150, "health", EventManager.VL_ad_HpBuff),
        ];
        var good = window.Card(0, -334, 928, 280, "violet").Node;
        good.Icon("star", -376, 10, 150);
        panel.allLevelText = good.Title(-376, 4, 90, 46);
        panel.allBar = good.Bar(30, 70, 600, 50, "violet", out panel.allSliderValueText);
        panel.tips = good.IconButton(ButtonColour.Violet, "info", 404, 70, 88, 0.5f);
        (panel.allTips1Text, panel.allValue1Text) = Gain(good, -100, "attack");
        (panel.allTips2Text, panel.allValue2Text) = Gain(good, 270, "health");
        return root;
    }

    static (Label Name, Label Value) Gain(Node parent, float x, string icon)
    {
        var gain = parent.Box(x, -56, 360, 110);
        gain.Icon(icon, -136, 0, 84);
        var value = gain.Heading(46, -20, 250, 36);
        value.Colour = Palette.Gain;
        return (gain.Text(46, 26, 250, 25), value);
    }
}
