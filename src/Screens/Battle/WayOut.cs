using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A way to become stronger: large with its reason when it helps now, else a small card.</summary>
public sealed class WayOut : Component
{
    const float LargeWidth = 848;
    const float LargeHeight = 316;
    const float SmallWidth = 418;
    const float SmallHeight = 132;

    public required Node Large { get; init; }
    public required IButton Small { get; init; }
    public required ItemCell Cell { get; init; }
    public required Label Reason { get; init; }
    public required IButton Go { get; init; }
    public required Label GoText { get; init; }

    /// <summary>Its name, first on the large card, then on the small one.</summary>
    public required Label[] Names { get; init; }

    /// <summary>Something can be gained there too.</summary>
    public required Node Mark { get; init; }

    public static WayOut In(Node parent, string icon)
    {
        var place = parent.Box(0, 0, 0, 0, icon);
        var large = place.Box(0, 54, LargeWidth, LargeHeight, "large");
        large.Halo(0, 0, LargeWidth, LargeHeight);
        large.Card(0, 0, LargeWidth, LargeHeight, "ready");
        var small = place.Card(0, -208, SmallWidth, SmallHeight);
        small.Node.Icon(icon, -142, 2, 104);
        var shortName = small.Node.Heading(56, 0, 270, 28).Tall(SmallHeight - 24);
        return place.Add(new WayOut
        {
            Large = large,
            Cell = large.Cell(-300, 44, 184, 3, icon),
            Reason = large.Paragraph(110, 42, 560, 78, 26),
            Go = large.Button(ButtonColour.Green, 110, -80, 560, 118, out var go, size: 52),
            GoText = go,
            Names = [large.Heading(110, 108, 560, 36), shortName],
            Small = small.Pressable(),
            Mark = small.Node.Mark(SmallWidth / 2 - 11, SmallHeight / 2 - 12),
        });
    }

    public void ShowLarge(string? reason)
    {
        Large.Active = true;
        Small.Node.Active = false;
        Reason.Text = reason;
    }

    /// <param name="place">0 at the left, 1 at the right.</param>
    public void ShowSmall(int place)
    {
        Large.Active = false;
        Small.Node.Active = true;
        Small.Node.Anchored = new(place * 430 - 215, -208);
    }
}
