using System.Numerics;
using Art;
using Brast.UI;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>One of several pages to choose from. The chosen tab is higher and joined to the page.</summary>
public sealed class Tab : Component
{
    const float Rise = 10;

    bool isChosen;

    public required IButton Button { get; init; }
    public required Image Face { get; init; }
    public required Label Text { get; init; }
    public required Image? Icon { get; init; }
    public required Node Mark { get; init; }

    public void Choose(bool chosen)
    {
        Face.Sprite = Kit.Sprite(chosen ? "tab/chosen" : "tab");
        Text.Colour = chosen ? Palette.Text : SKColors.White;
        Text.Outline = chosen ? SKColors.Transparent : Palette.Ink;
        if (chosen != isChosen)
            Node.Size += new Vector2(0, chosen ? Rise : -Rise);
        isChosen = chosen;
        if (chosen)
            Node.MoveLast();
    }
}
