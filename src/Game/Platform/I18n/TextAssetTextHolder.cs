using OrvaneSDK.IO;

namespace OrvaneSDK.Internationalization;

/// <summary>Texts from one package of files.</summary>
public sealed class TextAssetTextHolder : AbsTextHolder
{
    readonly FilePackageTextAsset.Reader reader;

    public TextAssetTextHolder(byte[] package)
    {
        reader = new FilePackageTextAsset.Reader(package);
        reader.ReadHeader();
        Init(reader.GetFile("i18n"));
    }

    protected override Stream LoadLanguageFromStream(string languageName) => reader.GetFile(languageName);
}
