using System.Globalization;
using SDL;
using static SDL.SDL3;

namespace Host;

/// <summary>Where a window is and how large, in the display's own units.</summary>
readonly record struct WindowPlace(
    int Width, int Height, int X = 0, int Y = 0, bool IsMaximised = false, bool IsFullScreen = false)
{
    const float FirstShare = 0.85f;
    const int LeastWidth = 450;
    const int LeastHeight = 800;

    /// <summary>The size of a first start: most of the display's height, in the game's own shape.</summary>
    public static WindowPlace First()
    {
        var room = Room();
        int height = Math.Max(Least().Height, (int)(room.h * FirstShare));
        return new WindowPlace(height * 9 / 16, height);
    }

    /// <summary>Below this the texts can't be read; a small display may still ask for less.</summary>
    public static WindowPlace Least()
    {
        var room = Room();
        float scale = Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        float height = Math.Min(LeastHeight * scale, room.h * FirstShare);
        return new WindowPlace((int)(height * LeastWidth / LeastHeight), (int)height);
    }

    public static WindowPlace? Parse(string? text)
    {
        var numbers = new List<int>();
        foreach (var part in (text ?? "").Split(' '))
            if (int.TryParse(part, CultureInfo.InvariantCulture, out int number))
                numbers.Add(number);
        return numbers is [> 0, > 0, _, _, _, _]
            ? new WindowPlace(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4] == 1, numbers[5] == 1)
            : null;
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{Width} {Height} {X} {Y} {(IsMaximised ? 1 : 0)} {(IsFullScreen ? 1 : 0)}");

    /// <summary>False when the display that the window was on is gone: then it could not be grasped any more.</summary>
    public unsafe bool IsOnDisplay()
    {
        var grip = new SDL_Point { x = X + Width / 2, y = Y };
        var display = SDL_GetDisplayForPoint(&grip);
        SDL_Rect area;
        return SDL_GetDisplayUsableBounds(display, &area) && SDL_PointInRect(&grip, &area);
    }

    static unsafe SDL_Rect Room()
    {
        SDL_Rect area;
        return SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &area)
            ? area
            : new SDL_Rect { w = LeastWidth, h = LeastHeight };
    }
}
