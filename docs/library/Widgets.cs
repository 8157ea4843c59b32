using Host;
using Marrowfel.UI;
using SkiaSharp;

namespace Library.Examples;

/// <summary>Pictures with a shape or colours of their own.</summary>
public sealed class Widgets
{
    [Fact]
    public void An_evening_sky_has_three_colours()
    {
        var stage = new Stage();
        var sky = new Node { SizeDelta = new(400, 800) }.Under(stage.Canvas(2)).Add(new LerpImage());
        sky.SetColorArray([SKColors.Orange, SKColors.Purple, SKColors.Navy]);

        using var picture = new SKBitmap(stage.Width, stage.Height);
        using var canvas = new SKCanvas(picture);
        stage.Paint(canvas);
        Assert.Equal(SKColors.Purple, picture.GetPixel(stage.Width / 2, stage.Height / 2));
    }
}
