using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A question with yes and no, or a message without them.</summary>
public sealed partial class SellConfirmPanel : UIPanel
{
    /// <summary>What the window needs besides the message.</summary>
    const float Margin = 300;

    public IButton okBtn = null!;
    public IButton cancelBtn = null!;
    public IButton closeBut = null!;
    public IButton bgClose = null!;
    public Label okText = null!;
    public Label cancelText = null!;
    public Label guideText = null!;
    public Label titleText = null!;

    Action? sellCall;
    Action? sellCall2;
    Func<string?> message = null!;

    public override void Show(object?[] args)
    {
        sellCall = (Action?)args[0];
        sellCall2 = (Action?)args[1];
        message = (Func<string?>)args[2]!;
        bool hasButtons = (bool)args[3]!;
        okBtn.Node.Active = hasButtons;
        cancelBtn.Node.Active = hasButtons;
        base.Show(args);
    }

    protected override void UpdateText()
    {
        okText.Text = I18n.GetText("Main_btn_yes");
        cancelText.Text = I18n.GetText("Main_btn_no");
        titleText.Text = I18n.GetText("Main_title_tips");
        guideText.Text = message();
        TweenTarget!.FitTo(guideText, Margin);
    }

    protected override void OnStart()
    {
        okBtn.onClick.AddListener(OkBtnClick);
        cancelBtn.onClick.AddListener(Close);
        closeBut.onClick.AddListener(Close);
        bgClose.onClick.AddListener(Close);
    }

    void OkBtnClick()
    {
        sellCall?.Invoke();
        Close();
    }

    protected override void Close()
    {
        sellCall2?.Invoke();
        Executor.Hide(true, false);
    }
}
