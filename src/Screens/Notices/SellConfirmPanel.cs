using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A hero asks a question with yes and no, or says something without them.</summary>
public sealed partial class SellConfirmPanel : UIPanel
{
    public IButton okBtn = null!;
    public IButton cancelBtn = null!;
    public IButton closeBut = null!;
    public IButton bgClose = null!;
    public Label okText = null!;
    public Label cancelText = null!;
    public Label guideText = null!;
    public Label titleText = null!;

    /// <summary>Has the room of the buttons, and enough of it for the name of a folder.</summary>
    public Label messageText = null!;
    public UIRole hero = null!;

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
        guideText.Node.Parent!.Active = hasButtons;
        messageText.Node.Active = !hasButtons;
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        hero.ShowCalmLeader();
        base.UpdatePanel();
    }

    protected override void UpdateText()
    {
        okText.Text = I18n.GetText("Main_btn_yes");
        cancelText.Text = I18n.GetText("Main_btn_no");
        titleText.Text = I18n.GetText("Main_title_tips");
        guideText.Text = messageText.Text = message();
    }

    protected override void OnStart()
    {
        okBtn.onClick.AddListener(OkBtnClick);
        CloseOn(cancelBtn, closeBut, bgClose);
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
