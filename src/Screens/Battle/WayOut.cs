using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A way to become stronger: large with its reason when it helps now, else a small card.</summary>
public sealed class WayOut : Component
{
    const float LargeWidth = 848;
    const float LargeHeight = 316;
    const float SmallHeight = 132;
    const float Gap = 12;

    public required Node Large { get; init; }
    public required IButton Small { get; init; }
    public required Image SmallSign { get; init; }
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
        var place = parent.Box(0, -16, 0, 0, icon);
        var large = place.Box(0, 54, LargeWidth, LargeHeight, "large");
        large.Halo(0, 0, LargeWidth, LargeHeight);
        large.Card(0, 0, LargeWidth, LargeHeight, "ready");
        var small = place.Card(0, -208, LargeWidth, SmallHeight);
        var sign = small.Node.Icon(icon, 0, 0, 0);
        var shortName = small.Node.Heading(0, 0, 0, 28);
        return place.Add(new WayOut
        {
            Large = large,
            Cell = large.Cell(-300, 44, 184, 3, icon),
            Reason = large.Paragraph(110, 42, 560, 78, 26),
            Go = large.Button(ButtonColour.Green, 110, -80, 560, 118, out var go, size: 52),
            GoText = go,
            Names = [large.Heading(110, 108, 560, 36), shortName],
            Small = small.Pressable(),
            SmallSign = sign,
            Mark = small.Node.Mark(0, SmallHeight / 2 - 12),
        });
    }

    public void Hide() => Large.Active = Small.Node.Active = false;

    public void ShowLarge(string? reason)
    {
        Large.Active = true;
        Small.Node.Active = false;
        Reason.Text = reason;
    }

    /// <summary>Of two cards each has its name beside the symbol, of three below it.</summary>
    /// <param name="place">0 at the left.</param>
    /// <param name="count">How many share the row.</param>
    public void ShowSmall(int place, int count)
    {
        Large.Active = false;
        Small.Node.Active = true;
        float width = (LargeWidth + Gap) / count - Gap;
        Small.Node.Size = new(width, SmallHeight);
        Small.Node.Anchored = new((place - (count - 1) / 2f) * (width + Gap), -208);
        bool isNarrow = count > 2;
        SmallSign.Node.Size = new(isNarrow ? 64 : 104);
        SmallSign.Node.Anchored = isNarrow ? new(0, 30) : new(-142, 2);
        var name = Names[1];
        name.Across = isNarrow ? Side.Middle : Side.Start;
        name.Size = isNarrow ? 25 : 28;
        name.Node.Size = isNarrow ? new(width - 16, 64) : new(270, SmallHeight - 24);
        name.Node.Anchored = isNarrow ? new(0, -31) : new(56, 0);
        Mark.X = width / 2 - 11;
    }
}
