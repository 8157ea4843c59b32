using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Asks whether the player wants to leave the legend mode before its time is up.</summary>
public sealed partial class CasinoClosePanel : UIPanel
{
    public IButton okBtn = null!;
    public IButton cancelBtn = null!;
    public IButton closeBtn = null!;
    public Label guideText = null!;
    public Label titleText = null!;
    public Label okText = null!;
    public Label cancelText = null!;
    public UIRole hero = null!;

    Action? closeCall;

    public override void Show(object?[] args)
    {
        closeCall = (Action?)args[0];
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        hero.ShowLeader();
        base.UpdatePanel();
    }

    protected override void UpdateText()
    {
        guideText.Text = I18n.GetText("Main_test_tips");
        okText.Text = I18n.GetText("Main_btn_yes");
        cancelText.Text = I18n.GetText("Main_btn_no");
        titleText.Text = I18n.GetText("Main_title_tips");
    }

    protected override void OnStart()
    {
        okBtn.onClick.AddListener(() =>
        {
            closeCall?.Invoke();
            Close();
        });
        CloseOn(cancelBtn, closeBtn);
    }
}
