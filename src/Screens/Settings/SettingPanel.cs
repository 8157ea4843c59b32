using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>What the player can set, and the ways to the game's pages on the web, as far as there are any.</summary>
public sealed partial class SettingPanel : UIPanel
{
    public SettingRow bgmRow = null!;
    public SettingRow fxRow = null!;
    public SettingRow backgroundRow = null!;
    public SettingRow shakeRow = null!;
    public SettingRow smoothRow = null!;
    public SettingRow screenRow = null!;
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public IButton lanBtn = null!;
    public IButton rateBtn = null!;
    public IButton reportBtn = null!;
    public IButton privacyBtn = null!;
    public IButton tosBtn = null!;
    public IButton noAdBtn = null!;
    public Label noAdText = null!;
    public Label titleText = null!;
    public Label lanText = null!;
    public Label lanValueText = null!;
    public Label rateText = null!;
    public Label reportText = null!;
    public Label privacyText = null!;
    public Label tosText = null!;
    public Label versionText = null!;

    SDKManager sdkManager = null!;
    UserManager userManager = null!;

    bool HasNoBreaks => ThisScope.Need<StoreManager>().StoreSaveData.RemoveAdvertising;

    protected override void OnInit()
    {
        sdkManager = ThisScope.Need<SDKManager>();
        userManager = ThisScope.Need<UserManager>();
        Bind(bgmRow, "Setting_text_music", userManager.BgmFlag);
        Bind(fxRow, "Setting_text_sound", userManager.SoundFxFlag);
        Bind(backgroundRow, "Setting_text_background", userManager.BackgroundFlag);
        Bind(shakeRow, "Setting_text_shake", userManager.ShakeFlag);
        Bind(smoothRow, "Setting_text_smooth", userManager.SmoothFlag);
        screenRow.Bind(
            "Setting_text_fullscreen",
            static () => App.Current.Window is { IsFullScreen: true },
            static value => App.Current.Window?.IsFullScreen = value);
        ShowPages(Settings.Current);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Setting_title_setting");
        lanText.Text = I18n.GetText("Setting_btn_language");
        lanValueText.Text = I18n.Instance.CurrentHolder.DisplayLanguages[userManager.Language.Value];
        rateText.Text = I18n.GetText("Setting_btn_appraise");
        reportText.Text = I18n.GetText("Setting_btn_contact");
        privacyText.Text = I18n.GetText("Setting_btn_policy");
        tosText.Text = I18n.GetText("Setting_btn_servise");
        versionText.Text = I18n.GetFormattedText("Setting_text_version", App.Current.Version);
        noAdText.Text = I18n.GetText(HasNoBreaks ? "Main_btn_purchased" : "Main_btn_noad");
        noAdBtn.Paint(HasNoBreaks ? ButtonColour.Grey : ButtonColour.Orange);
        foreach (var row in new[] { bgmRow, fxRow, backgroundRow, shakeRow, smoothRow, screenRow })
            row.Refresh();
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgClose);
        lanBtn.onClick.AddListener(OpenLanguages);
        rateBtn.onClick.AddListener(Rate);
        reportBtn.onClick.AddListener(sdkManager.ShowFeedback);
        privacyBtn.onClick.AddListener(sdkManager.ShowPrivatePolicy);
        tosBtn.onClick.AddListener(sdkManager.ShowTerms);
        noAdBtn.onClick.AddListener(OfferNoBreaks);
    }

    static void Bind(SettingRow row, string textKey, BindableProperty<bool> setting) =>
        row.Bind(textKey, () => setting.Value, value => setting.Value = value);

    void OpenLanguages()
    {
        Close();
        ThisScope.Need<LanguageExecutor>().Show();
    }

    void OfferNoBreaks()
    {
        if (HasNoBreaks)
            return;
        Close();
        ThisScope.Need<RemoveAdExecutor>().Show();
    }

    void Rate()
    {
        ThisScope.Need<EventManager>().ReportClick(EventManager.VL_rate_setting);
        sdkManager.ShowRate(false);
    }

    protected override void Close() => Executor.Hide(true, false);
}
