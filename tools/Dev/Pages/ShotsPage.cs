using System.Numerics;
using Art;
using Host;

namespace Dev.Pages;

/// <summary>Shots, and the series of flashes and bursts frame by frame.</summary>
public sealed class ShotsPage : Page
{
    public override void Build(Stage stage)
    {
        _ = new Meadow(stage);
        BattleSprites.Sheet.Make(stage.PixelsPerUnit);
        var inSeries = BattleSprites.AllSeries.SelectMany(series => series.Frames).ToHashSet();
        int index = 0;
        foreach (var sprite in BattleSprites.Sheet.Sprites.Where(sprite => !inSeries.Contains(sprite)))
        {
            Put(stage, sprite, -470 + index % 8 * 134, 890 - index / 8 * 100, 0.62f);
            index++;
        }
        float y = 800 - index / 8 * 100;
        foreach (var series in BattleSprites.AllSeries)
        {
            for (int i = 0; i < series.Frames.Count; i++)
                Put(stage, series.Frames[i], -480 + i * 106, y, 0.36f);
            y -= 80;
        }
    }

    static void Put(Stage stage, Sprite sprite, float x, float y, float scale)
    {
        var node = new Node(sprite.Name)
        {
            Anchored = new Vector2(x, y),
            Scale = new Vector2(scale),
        }.Under(stage.Canvas(0));
        node.Add(new Image { Sprite = sprite }).NativeSize();
    }
}
