using System.Numerics;
using Art;
using Brast.UI;
using Host;
using Marrowfel;
using Marrowfel.UI;
using OrvaneSDK.Internationalization;

namespace GameMain;

/// <summary>
/// The first thing that a player sees: the game's name, a world that moves by, a fight, and how far loading is.
/// </summary>
public sealed partial class LoadingPanel : Brast.UI.LoadingPanel
{
    /// <summary>Widths of the bar's filling.</summary>
    public const float FillMin = 66;
    public const float FillMax = 916;

    /// <summary>The background as it is drawn; it grows with larger canvases.</summary>
    static readonly Vector2 BgSize = new(1622, 1899);

    public float uSpeed;
    public Node logoRect = null!;
    public Node fillRect = null!;
    public UVImage uvImg = null!;
    public Label versionText = null!;
    public Label messageText = null!;
    public Label tipText = null!;
    public Label percentText = null!;
    public Image filling = null!;
    public Node world = null!;
    public Node scenery = null!;
    public Node fight = null!;

    Scene place = null!;
    Sheet sky = null!;
    LoadingCast? cast;
    Tween? logoTween;
    float shown;

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        versionText.Text = "v" + App.Current.Version;
        uvImg.uSpeed = uSpeed;
        logoRect.Scale = new Vector2(0.4f);
        logoTween = logoRect.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
        Cover();
        cast ??= new LoadingCast(this, place, sky);
    }

    protected override void UpdateText()
    {
        base.UpdateText();
        tipText.Text = I18n.GetText(Tips.Next());
    }

    protected override void SetProcess(float value)
    {
        float width = value <= 0 ? 0 : FillMin + (FillMax - FillMin) * MathF.Min(value, 1);
        fillRect.Size = fillRect.Size with { X = width };
    }

    protected override void ShowError(string text)
    {
        filling.Node.Parent!.Active = false;
        tipText.Node.Active = false;
        messageText.Node.Parent!.Active = true;
        string log = Path.Combine(App.Current.DataFolder, "Logs", "game.log");
        messageText.Text = I18n.GetFormattedText("Loading_text_failed", text, log);
    }

    /// <summary>The first picture has been seen by now.</summary>
    protected override void OnStart() => App.Current.Window?.Rehearse();

    protected override void LateUpdate(float dt)
    {
        Cover();
        Follow(dt);
    }

    protected override void OnHide()
    {
        base.OnHide();
        logoTween?.Kill();
        logoTween = null;
        cast?.Leave();
        cast = null;
        // The last picture stays until the main screen is there.
        Housekeeping.Clear();
    }

    /// <summary>The background fills the canvas, whatever shape the window has or gets.</summary>
    void Cover()
    {
        var canvas = UISystem.RealCanvasSize;
        world.Scale = new Vector2(MathF.Max(1, MathF.Max(canvas.X / BgSize.X, canvas.Y / BgSize.Y)));
    }

    /// <summary>Each phase of loading begins at nothing; the filling only goes on, and creeps while it waits.</summary>
    void Follow(float dt)
    {
        float measure = fillRect.Size.X / FillMax;
        float creeping = (1 - shown) * 0.04f * dt;
        float following = MathF.Min((measure - shown) * MathF.Min(1, 20 * dt), (measure > 0.9f ? 6 : 0.5f) * dt);
        shown = MathF.Min(1, shown + MathF.Max(creeping, following));
        filling.Fill = shown;
        string percent = Written.Percent((int)(shown * 100));
        if (percentText.Text != percent)
            percentText.Text = percent;
    }
}
