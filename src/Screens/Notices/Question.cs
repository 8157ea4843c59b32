using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A hero asks before something is lost.</summary>
public abstract class Question : UIPanel
{
    const float Width = 860;

    public IButton okBtn = null!;
    public IButton cancelBtn = null!;
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label okText = null!;
    public Label cancelText = null!;
    public Label titleText = null!;
    public Label guideText = null!;
    public UIRole hero = null!;

    /// <summary>What yes does.</summary>
    protected Action? agreed;

    protected abstract string? Text { get; }

    protected static Node Template<T>(out T panel) where T : Question, new()
    {
        var root = Kit.Popup(out panel);
        var window = root.Window(Width, 740, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.hero = window.AskerOnTop(Width - 72, out panel.guideText);
        panel.cancelBtn = window.Button(ButtonColour.Blue, -190, 106, 300, 110, out panel.cancelText).From(0.5f, 0);
        panel.okBtn = window.Button(ButtonColour.Orange, 190, 106, 300, 110, out panel.okText).From(0.5f, 0);
        return root;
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
        guideText.Text = Text;
    }

    protected override void OnStart()
    {
        okBtn.onClick.AddListener(Agree);
        CloseOn(cancelBtn, closeBtn, bgClose);
    }

    protected override void Close() => Executor.Hide(true, false);

    /// <summary>Once, however often the button is pressed.</summary>
    void Agree()
    {
        var call = agreed;
        agreed = null;
        Close();
        call?.Invoke();
    }
}
