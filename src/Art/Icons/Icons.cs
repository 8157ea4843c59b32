using Host;
using SkiaSharp;

namespace Art;

/// <summary>All symbols of the game, on the interface sheet as "icon/NAME".</summary>
static class Icons
{
    static readonly SKRect Box = new(-112, -112, 112, 112);
    static readonly SKRect Body = new(-100, -100, 100, 100);

    /// <summary>Icons are mostly shown at about 100 units.</summary>
    const float Density = 0.6f;

    static IEnumerable<Icon> All =>
    [
        .. Currencies.All,
        .. Boxes.All,
        .. Fragments.All,
        .. Attributes.All,
        .. Features.All,
        .. Signs.All,
        .. Things.All,
        .. Equipment.All,
        .. StageBadges.All,
    ];

    public static void AddTo(Sheet sheet)
    {
        foreach (var icon in All)
            sheet.Add($"icon/{icon.Name}", Box, canvas => icon.Draw(new Pen(canvas)), Density, body: Body);
    }
}
