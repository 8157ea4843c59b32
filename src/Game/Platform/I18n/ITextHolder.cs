namespace OrvaneSDK.Internationalization;

/// <summary>A source of texts in several languages.</summary>
public interface ITextHolder
{
    /// <summary>The text of a key in the current language; a key that exists may hold none.</summary>
    string? FindText(string stringId, out bool found);

    /// <summary>Whether there are texts in this language, and letters to show them.</summary>
    bool Has(SystemLanguageExtend language);

    /// <summary>The languages on offer, in the order in which the player sees them.</summary>
    IReadOnlyList<SystemLanguageExtend> Languages { get; }

    /// <summary>How each language is called for the player, in the same order.</summary>
    IReadOnlyDictionary<SystemLanguageExtend, string?> DisplayLanguages { get; }

    /// <summary>All texts of all languages.</summary>
    IReadOnlyDictionary<SystemLanguageExtend, IReadOnlyDictionary<string, string?>> RequestAllTexts();
}
