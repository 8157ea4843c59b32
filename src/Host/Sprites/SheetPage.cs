using SkiaSharp;

namespace Host;

/// <summary>One texture, on which the sprites of a sheet lie side by side.</summary>
public sealed class SheetPage : IDisposable
{
    /// <summary>
    /// Each page keeps a white spot in its first corner, so that plain rectangles need no texture of their own.
    /// </summary>
    internal const int WhiteSide = 4;

    /// <summary>Stands for the white spot of whatever page is being painted from.</summary>
    internal static readonly SheetPage White = MakeWhite();

    internal static readonly SKRect WhiteSpot = new(1, 1, WhiteSide - 1, WhiteSide - 1);

    public SheetPage(SKImage image) => (Image, Shader) = (image, Shade(image));

    public SKImage Image { get; private set; }
    internal SKShader Shader { get; private set; }

    /// <summary>Gives the picture to the graphics card, and frees the copy in memory.</summary>
    internal void MoveTo(GRContext card)
    {
        // The white spot outlives any window.
        if (Image.IsTextureBacked || this == White)
            return;
        if (Image.ToTextureImage(card, mipmapped: false, budgeted: false) is not { } moved)
            return;
        Dispose();
        (Image, Shader) = (moved, Shade(moved));
    }

    public void Dispose()
    {
        Shader.Dispose();
        Image.Dispose();
    }

    static SKShader Shade(SKImage image) => image.ToShader(
        SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));

    static SheetPage MakeWhite()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(WhiteSide, WhiteSide, SKColorType.Rgba8888));
        bitmap.Erase(SKColors.White);
        return new SheetPage(SKImage.FromBitmap(bitmap));
    }
}
