using OrvaneSDK.Internationalization;

namespace Dev;

/// <summary>Texts that bear an unseen mark, so that one can tell later which of them were never written anew.</summary>
sealed class MarkedTexts(ITextHolder texts) : ITextHolder
{
    const char Mark = '\u2063';

    public bool IsMarking { get; set; } = true;
    public IReadOnlyList<SystemLanguageExtend> Languages => texts.Languages;
    public IReadOnlyDictionary<SystemLanguageExtend, string?> DisplayLanguages => texts.DisplayLanguages;

    public static bool IsMarked(string text) => text.Contains(Mark);

    public static string Clean(string text) => text.Replace(Mark.ToString(), "", StringComparison.Ordinal);

    public bool Has(SystemLanguageExtend language) => texts.Has(language);

    public string? FindText(string stringId, out bool found)
    {
        string? text = texts.FindText(stringId, out found);
        return IsMarking && !string.IsNullOrEmpty(text) ? text + Mark : text;
    }

    public IReadOnlyDictionary<SystemLanguageExtend, IReadOnlyDictionary<string, string?>> RequestAllTexts() =>
        texts.RequestAllTexts();
}
