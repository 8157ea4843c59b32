using System.Numerics;
using Art;
using Host;

namespace Marrowfel.UI;

partial class TipsPanel
{
    public static Node Template()
    {
        var root = Kit.Screen<TipsPanel>(out var panel);
        panel.TweenTarget = root.Box(0, 0, WidthMin, ConSizeOff.Y, "box");
        var ground = panel.TweenTarget.Cover("ground");
        ground.SizeDelta = new Vector2(0, 120 - ConSizeOff.Y);
        ground.Add(new Image { Sprite = Kit.Sprite("card"), Colour = Palette.Night.WithAlpha(235) });
        panel.guideText = panel.TweenTarget.Title(0, 0, 0, 36);
        panel.guideText.Wrap = true;
        var text = panel.guideText.Node;
        text.AnchorMin = Vector2.Zero;
        text.AnchorMax = Vector2.One;
        text.SizeDelta = -ConSizeOff + new Vector2(1, 1);
        return root;
    }
}
