using SDL;
using static SDL.SDL3;

namespace Host;

/// <summary>What the player's desktop tells and does for the game.</summary>
public static unsafe class Desktop
{
    /// <summary>The user's languages, the favourite first, such as "de-AT".</summary>
    public static IReadOnlyList<string> ReadLanguages()
    {
        using var locales = SDL_GetPreferredLocales();
        var languages = new List<string>();
        for (int i = 0; i < (locales?.Count ?? 0); i++)
        {
            var locale = locales![i];
            string? country = PtrToStringUTF8(locale.country);
            languages.Add(PtrToStringUTF8(locale.language) + (country == null ? "" : $"-{country}"));
        }
        return languages;
    }

    /// <summary>Shows a message of its own, for when there is no game to show it.</summary>
    public static void Tell(string title, string text)
    {
        if (!SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null))
            Log.Info($"no message could be shown: {SDL_GetError()}");
    }

    public static void Open(Uri address)
    {
        if (!SDL_OpenURL(address.AbsoluteUri))
            Log.Warning($"no browser for {address}: {SDL_GetError()}");
    }
}
