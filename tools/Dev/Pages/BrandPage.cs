using Art;
using Host;
using Marrowfel.UI;
using SkiaSharp;

namespace Dev.Pages;

/// <summary>The logo, the program's sign in the sizes that desktops ask for, the badges of cleared chapters.</summary>
public sealed class BrandPage : Page
{
    public override void Build(Stage stage)
    {
        Interface.Make(stage.PixelsPerUnit);
        var page = stage.Canvas(0);
        page.Picture("logo", 0, 560, 1000, 490);
        page.Box(0, 60, 0, 0).Add<Signs>();
        for (int i = 0; i < 10; i++)
            page.Icon($"badge {i + 1}", -400 + i % 5 * 200, -360 - i / 5 * 220, 200);
    }

    sealed class Signs : Graphic
    {
        public override void Paint(Painter painter)
        {
            var canvas = painter.Own(Node);
            float x = -420;
            foreach (int size in new[] { 256, 128, 64, 48, 32, 16 })
            {
                using var sign = ProgramIcon.Make(size);
                using var image = SKImage.FromBitmap(sign);
                canvas.DrawImage(image, x, -size / 2f, SKSamplingOptions.Default);
                x += size + 30;
            }
            canvas.Restore();
        }
    }
}
