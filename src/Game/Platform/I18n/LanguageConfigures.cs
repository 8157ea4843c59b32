namespace OrvaneSDK.Internationalization;

/// <summary>Tells what has changed for everything that shows texts.</summary>
public interface IConfigures
{
    bool LanguageChange { get; }
    SystemLanguageExtend CurrentLanguage { get; }
}

/// <summary>Tells that the language has changed.</summary>
public sealed class LanguageConfigures(bool languageChange) : IConfigures
{
    public bool LanguageChange { get; } = languageChange;
    public SystemLanguageExtend CurrentLanguage => I18n.Instance.CurrentLanguageExtend;
}
