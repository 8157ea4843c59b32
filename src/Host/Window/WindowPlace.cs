using System.Text.Json;
using SDL;
using static SDL.SDL3;

namespace Host;

/// <summary>Where a window is and how large, in the display's own units.</summary>
public readonly record struct WindowPlace(
    int Width, int Height, int? X = null, int? Y = null, bool IsMaximised = false, bool IsFullScreen = false)
{
    const string Key = "window";
    const float FirstShare = 0.85f;
    const int LeastWidth = 450;
    const int LeastHeight = 800;

    /// <summary>The size of a first start: most of the display's height, in the game's own shape.</summary>
    internal static WindowPlace First()
    {
        int height = Math.Max(Least().Height, (int)(Room().h * FirstShare));
        return new WindowPlace(height * 9 / 16, height);
    }

    /// <summary>Below this the texts can't be read; only a small display asks for less.</summary>
    internal static WindowPlace Least()
    {
        float scale = Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        float height = Math.Min(LeastHeight * scale, Room().h * FirstShare);
        return new WindowPlace((int)(height * LeastWidth / LeastHeight), (int)height);
    }

    /// <summary>The place at the end of the last run; null before the first.</summary>
    public static WindowPlace? Read(Preferences preferences)
    {
        try
        {
            var place = JsonSerializer.Deserialize<WindowPlace>(preferences.Get(Key) ?? "{}");
            return place.Width > 0 && place.Height > 0 ? place : null;
        }
        catch (JsonException error)
        {
            Log.Exception(error, "the window's last place");
            return null;
        }
    }

    public void Write(Preferences preferences) => preferences.Set(Key, JsonSerializer.Serialize(this));

    /// <summary>False when the display that the window was on is gone: nobody could grasp its title there.</summary>
    internal unsafe bool IsOnDisplay()
    {
        if (X == null || Y == null)
            return false;
        var title = new SDL_Point { x = X.Value + Width / 2, y = Y.Value };
        SDL_Rect area;
        return SDL_GetDisplayUsableBounds(SDL_GetDisplayForPoint(&title), &area) && SDL_PointInRect(&title, &area);
    }

    static unsafe SDL_Rect Room()
    {
        SDL_Rect area;
        return SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &area)
            ? area
            : new SDL_Rect { w = LeastWidth, h = LeastHeight };
    }
}
