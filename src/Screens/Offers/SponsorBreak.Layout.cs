using System.Numerics;
using Art;
using Host;

namespace Marrowfel.UI;

partial class SponsorBreak
{
    static SponsorBreak Template()
    {
        const float Width = 940;
        const float Inside = Width - 72;
        var root = new Node("SponsorBreak") { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        var page = root.Add(new SponsorBreak());
        root.Hall(Palette.Gold.WithAlpha(120), 160);
        var window = root.Frame(0, 60, Width, 820);
        SleepingHero.In(window.Pane(0, 134, Inside, 480));
        page.tipText = window.Paragraph(0, -200, Inside - 40, 110, 32, side: Side.Middle);
        page.tipText.Up = Side.Middle;
        page.fill = window.Bar(0, -318, Inside, 50, "green", out page.timeText);
        page.closeBtn = window.CloseButton(-22, -16).From(1, 1);
        return page;
    }
}
