using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Host;

/// <summary>A native window as something to paint on.</summary>
abstract unsafe class Screen(SDL_Window* window) : IDisposable
{
    public abstract string Name { get; }

    public SDL_Window* Window { get; } = window;

    /// <summary>For one picture; after showing it, the next one begins.</summary>
    public abstract SKCanvas Canvas { get; }

    public abstract void Resize(int width, int height);

    /// <summary>Brings to the eye what was painted.</summary>
    public abstract void Show();

    /// <summary>Gives back what was needed for earlier pictures only. Call it now and then.</summary>
    public virtual void Tidy()
    {
    }

    public virtual void Dispose() => SDL_DestroyWindow(Window);

    /// <summary>Null when the system refuses.</summary>
    protected static SDL_Window* MakeWindow(string title, int width, int height, SDL_WindowFlags kind) =>
        SDL_CreateWindow(title, width, height,
            kind | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
}
