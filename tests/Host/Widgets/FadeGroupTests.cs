using Host;
using SkiaSharp;

namespace Tests.Host;

public sealed class FadeGroupTests
{
    [Fact]
    public void Parts_that_overlap_dont_shine_through_each_other()
    {
        var stage = new Stage();
        stage.Resize(1080, 1920);
        var sheet = new Sheet("colours");
        var white = sheet.Add("white", SKRect.Create(8, 8), canvas => canvas.Clear(SKColors.White));
        sheet.Make(1);
        var group = stage.Canvas(0).Child("group");
        foreach (var colour in new[] { SKColors.Red, SKColors.Blue })
            new Node { Size = new(100) }.Under(group).Add(new Image { Sprite = white, Colour = colour });

        Assert.Equal(SKColors.Blue, Middle(stage));
        var fade = group.Add(new FadeGroup { Alpha = 0.5f });
        var half = Middle(stage);
        Assert.Equal((0, 255), (half.Red, half.Blue));
        Assert.InRange(half.Alpha, 126, 129);
        fade.Alpha = 0;
        Assert.Equal(0, Middle(stage).Alpha);
    }

    static SKColor Middle(Stage stage)
    {
        using var bitmap = new SKBitmap(stage.Width, stage.Height);
        using (var canvas = new SKCanvas(bitmap))
            stage.Paint(canvas);
        return bitmap.GetPixel(stage.Width / 2, stage.Height / 2);
    }
}
