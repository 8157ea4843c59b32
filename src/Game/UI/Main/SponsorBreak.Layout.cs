using System.Numerics;
using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

partial class SponsorBreak
{
    static SponsorBreak Template()
    {
        var root = new Node("SponsorBreak") { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        var page = root.Add(new SponsorBreak());
        var ground = root.Cover("ground").Add(new Image { Sprite = Host.Sprite.White, Catches = true });
        ground.Colour = new SKColor(0x1A, 0x12, 0x40);
        root.Shine(0, 220, 900, Palette.Gold.WithAlpha(90));
        root.Icon("gold box", 0, 220, 420);
        page.tipText = root.Paragraph(0, -180, 860, 240, 32, side: Side.Middle);
        page.tipText.Colour = SKColors.White;
        page.fill = root.Bar(0, -420, 640, 40);
        page.timeText = root.Title(0, -500, 200, 46);
        page.closeBtn = root.CloseButton(-90, -90);
        page.closeBtn.Node.From(1, 1);
        return page;
    }
}
