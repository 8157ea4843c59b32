/*
 * Shows the music, vibration and sound switches and writes each change to the shared UserManager.
 * UIs.Show calls UpdatePanel, which sets the texts and puts the switches in place; Start attaches
 * the click handlers. Each switch handler flips its flag first and then calls Refresh with the new
 * value, so the picture follows the stored state.
 */
using Host;
namespace Preview;

/// The player's three switches and the links to language, rating, feedback and the legal pages.
public sealed partial class SettingPanel : UIPanel
{
    /// <summary>
    /// Distance of the knob from the middle of its switch: 43 to the right for on, 43 to the left
    /// for off.
    /// </summary>
    const float TogglePosX = 43;
    public Image[] toggleSps = new Image[3]; public Node[] toggleSwtichs = new Node[3];
    public IButton closeBtn = null!, bgClose = null!, bgmBtn = null!, shakeBtn = null!, fxBtn = null!, lanBtn = null!, rateBtn = null!, reportBtn = null!, privacyBtn = null!, tosBtn = null!;
    public Label titleText = null!, lanText = null!, rateText = null!, reportText = null!, privacyText = null!, tosText = null!;
    readonly UserManager userManager = UserManager.Instance;

    protected override void Start()
    {
        closeBtn.onClick.AddListener(Hide); bgClose.onClick.AddListener(Hide);
        bgmBtn.onClick.AddListener(() => { userManager.BgmFlag = !userManager.BgmFlag; Refresh(0, userManager.BgmFlag, true); });
        shakeBtn.onClick.AddListener(() => { userManager.ShakeFlag = !userManager.ShakeFlag; Refresh(1, userManager.ShakeFlag, true); });
        fxBtn.onClick.AddListener(() => { userManager.SoundFxFlag = !userManager.SoundFxFlag; Refresh(2, userManager.SoundFxFlag, true); });
    }

    public override void UpdatePanel()
    {
        // The base method calls UpdateText, so the labels are filled here too.
        base.UpdatePanel();
        Refresh(0, userManager.BgmFlag); Refresh(1, userManager.ShakeFlag); Refresh(2, userManager.SoundFxFlag);
    }

    public override void UpdateText()
    {
        titleText.Text = I18n.GetText("Setting_title_setting"); lanText.Text = I18n.GetText("Setting_btn_language"); rateText.Text = I18n.GetText("Setting_btn_appraise");
        reportText.Text = I18n.GetText("Setting_btn_contact"); privacyText.Text = I18n.GetText("Setting_btn_policy"); tosText.Text = I18n.GetText("Setting_btn_servise");
    }

    /// <summary>
    /// Index 0 is music, 1 vibration, 2 sound, as in Template. A click slides the knob over 0.12
    /// seconds; on showing it is placed at once, so the panel does not open with moving switches.
    /// </summary>
    void Refresh(int i, bool on, bool slide = false)
    {
        toggleSps[i].Node.Active = on; var to = new System.Numerics.Vector2(on ? TogglePosX : -TogglePosX, 3);
        if (slide) toggleSwtichs[i].AnchorTo(to, .12f); else toggleSwtichs[i].Anchored = to;
    }
}
