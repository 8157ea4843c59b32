using Art;
using Host;

namespace Marrowfel.UI;

partial class FlyAdPanel
{
    public static Node Template()
    {
        const float Width = 860;
        const float ButtonX = 200;
        const float ButtonY = -274;
        var root = Kit.Popup<FlyAdPanel>(out var panel);
        root.Ground();
        var window = root.Frame(0, 0, Width, 800);
        panel.TweenTarget = window;
        panel.titleText = window.Ribbon(0, 399, 690, "violet", 28);
        var view = window.Pane(0, 84, Width - 72, 490);
        view.Add(new Image { Sprite = Sprite.White, Colour = Tone.Hex("#6B3FC8") });
        view.Shine(0, 10, 1000, Palette.Sun.WithAlpha(170));
        view.Picture("light", 0, -150, 620, 130).Colour = Palette.Night.WithAlpha(120);
        panel.prizes = PrizeRow.In(view, 0, 0, 240);
        panel.parcel = view.Icon("gift", 0, 0, 300).Node;

        panel.CloseBut = window.Button(ButtonColour.Blue, -ButtonX, ButtonY, 376, 168);
        panel.closeText = panel.CloseBut.Node.Title(0, 40, 340, 40);
        (panel.ValueText, panel.typeImg) = Amount(panel.CloseBut.Node);
        panel.CloseBut.Node.Add(new ButtonFace
        {
            Lines = { new(panel.closeText, null), new(panel.ValueText, panel.typeImg) },
        });

        panel.okBtn = window.Button(ButtonColour.Sponsor, ButtonX, ButtonY, 376, 168);
        panel.roatText = panel.okBtn.Node.Title(0, 40, 250, 56);
        var film = panel.okBtn.Node.Icon("video", 0, 40, 84);
        (panel.okText, panel.roatTypeImg) = Amount(panel.okBtn.Node);
        panel.okBtn.Node.Add(new ButtonFace
        {
            Lines = { new(panel.roatText, film), new(panel.okText, panel.roatTypeImg) },
        });
        panel.offer = panel.okBtn.Node.Add(new VideoButton { Place = EventManager.VL_ad_Fly });
        return root;
    }

    static (Label Text, Image Icon) Amount(Node button) =>
        (button.Title(0, -32, 260, 36), button.Icon("coin", 0, -32, 62));
}
