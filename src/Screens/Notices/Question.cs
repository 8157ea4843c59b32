using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A window that asks before something is lost, as high as its words need.</summary>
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

    /// <summary>What the window needs besides the question.</summary>
    protected virtual float Margin => 316;

    protected abstract string? Text { get; }

    protected static Node Template<T>(out T panel) where T : Question, new()
    {
        var root = Kit.Popup(out panel);
        var window = root.Window(Width, 500, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.guideText = window.Heading(0, -150, Width - 120, 32, side: Side.Middle).From(0.5f, 1);
        panel.guideText.Wrap = true;
        panel.cancelBtn = window.Button(ButtonColour.Blue, -190, 106, 300, 110, out panel.cancelText).From(0.5f, 0);
        panel.okBtn = window.Button(ButtonColour.Orange, 190, 106, 300, 110, out panel.okText).From(0.5f, 0);
        return root;
    }

    protected override void UpdateText()
    {
        okText.Text = I18n.GetText("Main_btn_yes");
        cancelText.Text = I18n.GetText("Main_btn_no");
        titleText.Text = I18n.GetText("Main_title_tips");
        guideText.Text = Text;
        TweenTarget!.FitTo(guideText, Margin);
        guideText.Node.Anchored = new(0, -84 - guideText.Node.Size.Y / 2);
    }

    protected override void OnStart()
    {
        okBtn.onClick.AddListener(Agree);
        cancelBtn.onClick.AddListener(Close);
        closeBtn.onClick.AddListener(Close);
        bgClose.onClick.AddListener(Close);
    }

    /// <summary>Once, however often the button is pressed.</summary>
    protected abstract void Agree();

    protected override void Close() => Executor.Hide(true, false);
}
