using Art;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The picture for those who have won all places.</summary>
public sealed class WorldPage : Page
{
    public override void Build(Stage stage)
    {
        RoundWorld.Sheet.Make(stage.PixelsPerUnit);
        var page = stage.Canvas(0);
        page.Box(0, 0, 1080, 1080).Add(new Image { Sprite = RoundWorld.Sheet["world"] });
        page.Box(0, 0, 540, 540).Add(new Image { Sprite = RoundWorld.Sheet["dinner"] });
        page.Box(64, 232, 260, 200).Add(new Image { Sprite = RoundWorld.Sheet["thief"] });
    }
}
