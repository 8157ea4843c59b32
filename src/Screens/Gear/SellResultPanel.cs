using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Shows the stones that gear was taken apart into.</summary>
public sealed class SellResultPanel : UIPanel
{
    public IButton okBtn = null!;
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label okText = null!;
    public Label titleText = null!;
    public Label guideText = null!;

    Action? closed;
    int stones;

    public static Node Template()
    {
        var root = Kit.Popup<SellResultPanel>(out var panel);
        var window = root.Window(760, 560, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        window.Cell(0, 86, 196, 3, "stone");
        panel.guideText = window.Heading(0, -62, 640, 32, side: Side.Middle);
        panel.okBtn = window.Button(ButtonColour.Green, 0, -174, 320, 110, out panel.okText);
        return root;
    }

    public override void Show(object?[] args)
    {
        (stones, closed) = ((int)args[0]!, (Action?)args[1]);
        base.Show(args);
    }

    protected override void UpdateText()
    {
        okText.Text = I18n.GetText("Main_btn_ok");
        titleText.Text = I18n.GetText("Pack_title_decompleted");
        guideText.Text = I18n.GetFormattedText("Pack_text_sell", stones);
    }

    protected override void OnStart() => CloseOn(okBtn, closeBtn, bgClose);

    protected override void Close()
    {
        var call = closed;
        closed = null;
        Executor.Hide(true, false);
        call?.Invoke();
    }
}
