using Brast;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel;

/// <summary>The player's settings. Whoever changes a value here changes the game at once, and for good.</summary>
public sealed class UserManager : AbstractModel
{
    const string SavePath = "UserSaveDataPath";
    const int SmoothRate = 60;
    const int SavingRate = 30;

    AudioManager audioManager = null!;
    StorageSystem storageSystem = null!;

    public UserSaveData UserSaveData { get; private set; } = null!;

    public BindableProperty<bool> BgmFlag { get; private set; } = null!;
    public BindableProperty<bool> ShakeFlag { get; private set; } = null!;
    public BindableProperty<bool> SoundFxFlag { get; private set; } = null!;

    /// <summary>Whether the game can be heard while another program has the focus.</summary>
    public BindableProperty<bool> BackgroundFlag { get; private set; } = null!;

    /// <summary>Moves smoothly; else saves power.</summary>
    public BindableProperty<bool> SmoothFlag { get; private set; } = null!;

    public BindableProperty<SystemLanguageExtend> Language { get; private set; } = null!;

    /// <summary>Whether the player began with this version of the game.</summary>
    public bool NewUser => UserSaveData.InstallVersion == App.Current.Version;

    protected override void OnInit()
    {
        audioManager = ThisScope.Need<AudioManager>();
        storageSystem = ThisScope.Need<StorageSystem>();
        UserSaveData = storageSystem.ReadData<UserSaveData>(SavePath) ?? new();
        BgmFlag = Setting(UserSaveData.BgmFlag, value =>
        {
            UserSaveData.BgmFlag = value;
            audioManager.MuteBgm(!value);
        });
        SoundFxFlag = Setting(UserSaveData.SoundFXFlag, value =>
        {
            UserSaveData.SoundFXFlag = value;
            audioManager.MuteFx(!value);
        });
        ShakeFlag = Setting(UserSaveData.ShakeFlag, value => UserSaveData.ShakeFlag = value);
        BackgroundFlag = Setting(UserSaveData.BackgroundFlag, value => UserSaveData.BackgroundFlag = value);
        SmoothFlag = Setting(UserSaveData.SmoothFlag, value =>
        {
            UserSaveData.SmoothFlag = value;
            ApplyRate();
        });
        ApplyRate();
        Language = new(UserSaveData.CurLanguage);
        Language.Register(LanguageChanged);
        I18n.Init(Language.Value);
        KeepLanguage();
        KeepInstallVersion();
    }

    public void SaveData() => storageSystem.CommitData(SavePath, UserSaveData);

    void ApplyRate() => App.Current.TargetFrameRate = UserSaveData.SmoothFlag ? SmoothRate : SavingRate;

    BindableProperty<bool> Setting(bool stored, Action<bool> apply)
    {
        var setting = new BindableProperty<bool>(stored);
        setting.Register(value =>
        {
            apply(value);
            SaveData();
        });
        return setting;
    }

    void LanguageChanged(SystemLanguageExtend value)
    {
        I18n.Instance.SetLocaleHolder(value, true);
        KeepLanguage();
        if (value == UserSaveData.CurLanguage)
            return;
        UserSaveData.CurLanguage = value;
        SaveData();
    }

    void KeepLanguage() =>
        App.Current.Preferences.Set(I18n.LastLanguage, $"{(int)Language.Value}");

    void KeepInstallVersion()
    {
        if (!string.IsNullOrEmpty(UserSaveData.InstallVersion))
            return;
        UserSaveData.InstallVersion = App.Current.Version;
        SaveData();
    }
}
