using Host;

namespace OrvaneSDK.Internationalization;

/// <summary>The texts that come with the game, in the languages whose letters can be shown here.</summary>
public sealed class ResourcesTextHolder : AbsTextHolder
{
    const string Folder = "OrvaneI18n/";

    public ResourcesTextHolder() => Init(Open("i18n"));

    protected override bool IsReadable(SystemLanguageExtend language, string? name)
    {
        if (Fonts.FindMissing(name ?? "", language.Culture) is not { } font)
            return true;
        Log.Info($"{language.Name} isn't offered: this system can't show its letters. A font that would help: {font}");
        return false;
    }

    protected override Stream LoadLanguageFromStream(string languageName) => Open(languageName);

    static MemoryStream Open(string name)
    {
        var asset = App.Current.Assets.LoadNow<TextAsset>(Folder + name)
            ?? throw new FileNotFoundException($"the text file '{Folder}{name}' is missing");
        return new MemoryStream(asset.Bytes, writable: false);
    }
}
