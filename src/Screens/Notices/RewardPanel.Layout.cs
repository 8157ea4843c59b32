using System.Numerics;
using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

partial class RewardPanel
{
    /// <summary>The part of the height that belongs to what is below the band.</summary>
    const float Foot = 240;

    /// <summary>What stands above the band; many rewards move down for it.</summary>
    const float Head = 360;

    public static Node Template()
    {
        var root = Kit.Popup<RewardPanel>(out var panel);
        panel.bgClose = root.Ground();
        var box = panel.TweenTarget = root.Box(0, 0, 1080, 650, "box");
        box.Shine(0, 130, 1900, Palette.Gold.WithAlpha(120)).From(0.5f, 1);
        panel.present = box.Icon("gift", 0, 190, 300).From(0.5f, 1);
        panel.openBox = box.Effect(BoxEffects.MakeOpening, 0, 200, 0.8f).From(0.5f, 1);
        AddBand(box);
        panel.titleText = box.Ribbon(0, 0, 640, size: 46);
        panel.titleText.Node.Parent!.From(0.5f, 1);
        panel.guideText = box.Title(0, -84, 900, 32).From(0.5f, 1);
        panel.guideText.Colour = new SKColor(0xFF, 0xF3, 0xC8);
        panel.scrollRect = box.CellList(0, -126, MaxWidth, MaxHeight).From(0.5f, 1);
        panel.scrollRect.Node.Pivot = new Vector2(0.5f, 1);
        panel.okBtn = box.Button(ButtonColour.Green, 0, 130, 440, 136, out panel.okText, size: 56).From(0.5f, 0);
        panel.timeText = box.Picture("capsule", 0, 10, 320, 64).From(0.5f, 0).Node.Title(0, 0, 280, 25);
        return root;
    }

    static void AddBand(Node box)
    {
        var band = box.Cover("band");
        band.SizeDelta = new Vector2(0, -Foot);
        band.Anchored = new Vector2(0, Foot / 2);
        band.Add(new Image { Sprite = Kit.Sprite("page/violet"), Catches = true });
    }
}
