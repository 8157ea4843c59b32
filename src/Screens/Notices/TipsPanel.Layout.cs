using System.Numerics;
using Art;
using Host;

namespace Marrowfel.UI;

partial class TipsPanel
{
    /// <summary>Above the heads of those who fight.</summary>
    const float Sky = 440;

    public static Node Template()
    {
        var root = Kit.Popup<TipsPanel>(out var panel);
        panel.TweenTarget = root.Box(0, Sky, WidthMin, ConSizeOff.Y, "box");
        var ground = panel.TweenTarget.Cover("ground");
        ground.SizeDelta = new Vector2(0, 120 - ConSizeOff.Y);
        ground.Cover("edge").Add(new Image { Sprite = Kit.Sprite("halo") });
        ground.Cover("card").Add(new Image { Sprite = Kit.Sprite("card"), Colour = Tone.Hex("#4A45B0") });
        panel.guideText = panel.TweenTarget.Title(0, 0, 0, 36);
        panel.guideText.Wrap = true;
        var text = panel.guideText.Node;
        text.AnchorMin = Vector2.Zero;
        text.AnchorMax = Vector2.One;
        text.SizeDelta = -ConSizeOff + new Vector2(1, 1);
        return root;
    }
}
