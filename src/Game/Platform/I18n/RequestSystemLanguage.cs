using Host;
using OrvaneSDK.Internationalization;

namespace OrvaneSDK.Internal;

/// <summary>Finds the language that the player's system speaks.</summary>
public static class RequestSystemLanguage
{
    /// <summary>The first of the user's languages that the game knows, else English.</summary>
    public static SystemLanguageExtend CurrentSystemLanguage() =>
        Wishes().FirstOrDefault(SystemLanguageExtend.English);

    /// <summary>All of the user's languages that the game knows, the favourite first.</summary>
    public static IEnumerable<SystemLanguageExtend> Wishes()
    {
        foreach (string culture in App.Current.Languages)
            if (SystemLanguageExtend.FromCulture(culture) is { } language)
                yield return language;
    }
}
