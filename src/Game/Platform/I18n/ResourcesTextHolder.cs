using Host;

namespace OrvaneSDK.Internationalization;

/// <summary>The texts that come with the game.</summary>
public sealed class ResourcesTextHolder : AbsTextHolder
{
    const string Folder = "OrvaneI18n/";

    public ResourcesTextHolder() => Init(Open("i18n"));

    protected override Stream LoadLanguageFromStream(string languageName) => Open(languageName);

    static MemoryStream Open(string name)
    {
        var asset = App.Current.Assets.LoadNow<TextAsset>(Folder + name)
            ?? throw new FileNotFoundException($"the text file '{Folder}{name}' is missing");
        return new MemoryStream(asset.Bytes, writable: false);
    }
}
