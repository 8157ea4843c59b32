using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Host;

/// <summary>The processor paints: slow, but it works everywhere.</summary>
sealed unsafe class ProcessorScreen : Screen
{
    ProcessorScreen(SDL_Window* window) : base(window)
    {
    }

    public override string Name => "processor";

    public static ProcessorScreen Make(string title, int width, int height)
    {
        var window = MakeWindow(title, width, height, 0);
        if (window == null)
            throw new InvalidOperationException($"no window: {SDL_GetError()}");
        return new ProcessorScreen(window);
    }

    public override void Show()
    {
        var target = SDL_GetWindowSurface(Window);
        if (target == null)
            return;
        using var pixels = Surface.PeekPixels();
        int width = Math.Min(pixels.Width, target->w);
        int height = Math.Min(pixels.Height, target->h);
        SDL_ConvertPixels(width, height,
            SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes,
            target->format, target->pixels, target->pitch);
        SDL_UpdateWindowSurface(Window);
    }

    protected override SKSurface MakeSurface(int width, int height) =>
        SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888));
}
