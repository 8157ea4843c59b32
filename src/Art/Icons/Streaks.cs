using Host;
using SkiaSharp;

namespace Art;

/// <summary>The symbols of the slot machine as they rush past: blurred along their way.</summary>
static class Streaks
{
    const float Blur = 30;

    /// <summary>Nobody sees a blurred picture's details.</summary>
    const float Density = 0.4f;

    static readonly SKRect Body = new(-100, -100, 100, 100);

    public static void AddTo(Sheet sheet)
    {
        foreach (var icon in Currencies.All)
        {
            var symbol = sheet[$"icon/{icon.Name}"];
            Interface.Downwards.Add(symbol, Add(sheet, icon, "downwards", 0, Blur));
            Interface.Sideways.Add(symbol, Add(sheet, icon, "sideways", Blur, 0));
        }
    }

    static Sprite Add(Sheet sheet, Icon icon, string way, float across, float down)
    {
        var box = Body;
        box.Inflate(12 + across * 2.5f, 12 + down * 2.5f);
        return sheet.Add($"icon/{icon.Name} {way}", box, canvas =>
        {
            using var blur = SKImageFilter.CreateBlur(across, down);
            using var paint = new SKPaint { ImageFilter = blur };
            canvas.SaveLayer(paint);
            icon.Draw(new Pen(canvas));
            canvas.Restore();
        }, Density, body: Body);
    }
}
