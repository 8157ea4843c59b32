using Art;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>All tiers of all equipment on the cells of their quality.</summary>
public sealed class EquipmentPage : Page
{
    static readonly int[] Qualities = [1, 2, 3, 4, 6];

    public override void Build(Stage stage)
    {
        Interface.Sheet.Make(stage.PixelsPerUnit);
        string[] pieces =
        [
            "saw weapon", "pistol weapon", "rifle weapon", "saw head", "pistol head", "rifle head",
            "saw body", "pistol body", "rifle body",
        ];
        var page = stage.Canvas(0);
        for (int column = 0; column < pieces.Length; column++)
            for (int tier = 1; tier <= 20; tier++)
                page.Cell(-472 + column * 118, 900 - (tier - 1) * 95, 84, Qualities[(tier - 1) / 4],
                    $"{pieces[column]} {tier}");
    }
}
