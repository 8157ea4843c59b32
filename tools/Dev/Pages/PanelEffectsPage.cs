using Art;
using Host;

namespace Dev.Pages;

/// <summary>Film strips of the effects on panels: awards, boxes, prizes, lights.</summary>
public sealed class PanelEffectsPage : Page
{
    static readonly (Func<Figure> Make, string Clip, float Scale)[] Clips =
    [
        (AwardEffects.Make, "coin_3", 0.26f),
        (AwardEffects.Make, "zuanshi_1", 0.26f),
        (PrizeEffects.Make, "1", 0.5f),
        (PrizeEffects.Make, "2_idle", 0.5f),
        (BoxEffects.MakeOpening, "lv.3", 0.2f),
        (() => BoxEffects.MakeDrop(), "die", 0.6f),
        (() => SlotEffects.MakeHighlight(1), "texiao", 0.4f),
        (SlotEffects.MakeCoinDrop, "green", 0.6f),
        (MintEffects.Make, "x3", 0.3f),
        (SlotEffects.MakeRate, "x10", 0.5f),
        (SignEffects.MakeBattery, "2", 0.6f),
        (LimitEffects.MakePlate, "break", 0.3f),
        (SignEffects.MakePower, "jiantou", 0.8f),
        (SignEffects.MakeGearLight, "guangxiao", 0.5f),
    ];

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        for (int i = 0; i < Clips.Length; i++)
            meadow.Strip(Clips[i].Make(), Clips[i].Clip, 8, -470, 870 - i * 126, 134, Clips[i].Scale);
        meadow.Make();
    }
}
