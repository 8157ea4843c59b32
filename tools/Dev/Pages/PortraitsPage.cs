using System.Numerics;
using Art;
using Host;

namespace Dev.Pages;

/// <summary>Every still picture of every hero.</summary>
public sealed class PortraitsPage : Page
{
    const int Columns = 12;

    public override void Build(Stage stage)
    {
        Interface.Sheet.Make(stage.PixelsPerUnit);
        HeroPictures.Sheet.Make(stage.PixelsPerUnit);
        int i = 0;
        foreach (var sprite in HeroPictures.Sprites)
        {
            float x = (i % Columns - (Columns - 1) / 2f) * 90;
            float y = 860 - i / Columns * 132;
            var node = new Node(sprite.Name) { Anchored = new Vector2(x, y), Size = new Vector2(84) }.Under(
                stage.Canvas(0));
            node.Add(new Image { Sprite = sprite });
            i++;
        }
    }
}
