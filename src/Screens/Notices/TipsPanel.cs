using System.Numerics;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A short notice that goes by itself: the game's answer to whatever isn't possible.</summary>
public sealed partial class TipsPanel : UIPanel
{
    const float WidthMin = 600;
    const float WidthMax = 922;
    const float HideDuration = 0.8f;
    const float HideDelay = 1;

    /// <summary>Room around the text.</summary>
    static readonly Vector2 ConSizeOff = new(200, 300);

    public Label guideText = null!;

    string tipStr = "";
    Tween? tipTweener;
    float time;

    public override void Show(object?[] args)
    {
        tipStr = (string)args[0]!;
        time = args.Length > 1 ? (float)args[1]! : 0;
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        guideText.Text = tipStr;
        var text = guideText.PreferredAt(WidthMax - ConSizeOff.X);
        TweenTarget!.Size = new Vector2(MathF.Max(text.X + ConSizeOff.X, WidthMin), text.Y + ConSizeOff.Y);
        Fade();
    }

    protected override void OnHide()
    {
        base.OnHide();
        tipTweener?.Kill();
    }

    /// <summary>Another notice stays for its full second.</summary>
    void Fade()
    {
        tipTweener?.Kill();
        Node.Alpha = 1;
        tipTweener = Node.FadeTo(0, time == 0 ? HideDuration : time)
            .Ease(Ease.Linear)
            .Delay(HideDelay)
            .Then(Close);
    }
}
