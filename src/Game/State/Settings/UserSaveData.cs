using System.Text.Json.Serialization;
using OrvaneSDK.Internationalization;

namespace Marrowfel;

/// <summary>The player's settings.</summary>
public sealed class UserSaveData
{
    public bool BgmFlag = true;
    public bool ShakeFlag = true;
    public bool SoundFXFlag = true;

    /// <summary>The game can be heard while another program has the focus.</summary>
    public bool BackgroundFlag = true;

    /// <summary>Sixty pictures a second; else thirty, which needs half the power.</summary>
    public bool SmoothFlag = true;

    /// <summary>The chosen language by its flag; at first that of the player's system.</summary>
    public int LanguageID = I18n.ChooseLanguage();

    /// <summary>The version of the game at its first start.</summary>
    public string? InstallVersion;

    /// <summary>The chosen language as long as the game has texts in it, else English.</summary>
    [JsonIgnore]
    public SystemLanguageExtend CurLanguage
    {
        get => I18n.Instance.CurrentHolder.Has(LanguageID) ? LanguageID : SystemLanguageExtend.English;
        set => LanguageID = value;
    }
}
