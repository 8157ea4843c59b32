using Art;
using Host;

namespace Marrowfel.UI;

partial class FirstBuyPanel
{
    public static Node Template()
    {
        const float Width = 1000;
        const float Inside = Width - 72;
        var root = Kit.Popup<FirstBuyPanel>(out var panel);
        var window = root.Window(Width, 1180, out panel.guideText1, out panel.closeBtn, out panel.bgClose, "violet");
        panel.TweenTarget = window;
        var view = window.Pane(0, 268, Inside, 530);
        panel.closeBtn.Node.MoveLast();     // the pane reaches under it
        view.Add(new Image { Sprite = Sprite.White, Colour = Tone.Hex("#6B3FC8") });
        view.Shine(0, 0, 1200, Palette.Sun.WithAlpha(170));
        view.Picture("light", -40, -224, 460, 90).Colour = Palette.Night.WithAlpha(120);
        panel.gift = view.Icon("gift", 0, -20, 320).Node;
        panel.guideText2 = window.Title(0, 462, Inside - 60, 46);
        panel.guideText2.Colour = Palette.Sun;
        panel.trunk = view.Effect(TrunkEffects.Make, -40, -110);
        panel.sparks = view.Effect(TrunkEffects.MakeSparks, -40, -110);
        panel.Skel1 = UIRole.In(window, -40, 44, 1.08f);
        panel.guideText3 = window.Heading(0, -30, Inside, 32, side: Side.Middle);
        panel.prizes = PrizeRow.In(window, 0, -160, 178, 28);
        panel.guideText4 = window.Paragraph(0, -300, Inside - 40, 76, 25, side: Side.Middle);
        panel.guideText4.Up = Side.Middle;
        panel.price = PriceTag.In(window, 0, -430, 480, 128, 52);
        panel.noteText = window.Text(0, -526, Inside, 22, side: Side.Middle);
        return root;
    }
}
