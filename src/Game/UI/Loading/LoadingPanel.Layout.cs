using System.Numerics;
using Art;
using Host;
using Marrowfel;
using Marrowfel.UI;
using SkiaSharp;

namespace GameMain;

partial class LoadingPanel
{
    public static Node Template()
    {
        Studio.Current.Use(Interface.Sheet);
        var root = new Node { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        var panel = root.Add(new LoadingPanel { uSpeed = 0.01f });
        panel.uvImg = root.Box(0, 0, BgSize.X, BgSize.Y, "ground").Add(new UVImage
        {
            Sprite = Host.Sprite.White,
            Colour = new SKColor(0x5A, 0x57, 0xC8),
            Catches = true,
        });
        panel.logoRect = root.Picture("logo", 0, -460, 1000, 490).Node.From(0.5f, 1);
        var bar = root.Picture("bar", 0, 194, FillMax + 12, 46).Node.From(0.5f, 0);
        panel.fillRect = bar.Picture("bar/yellow", 6, 0, 0, 34).Node;
        panel.fillRect.AnchorMin = panel.fillRect.AnchorMax = panel.fillRect.Pivot = new Vector2(0, 0.5f);
        panel.versionText = root.Title(-110, 40, 180, 20, side: Side.End);
        panel.versionText.Node.From(1, 0);
        panel.messageText = root.Paragraph(0, 0, 900, 500, 30, side: Side.Middle);
        panel.messageText.Colour = SKColors.White;
        return root;
    }
}
