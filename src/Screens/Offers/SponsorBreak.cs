using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>
/// A short rest with a tip, where a phone would show a sponsor's film. Whoever stays to the end gets the reward;
/// leaving early costs nothing and pays nothing.
/// </summary>
public sealed partial class SponsorBreak : Component
{
    const float Length = 5;

    public Label timeText = null!;
    public Label tipText = null!;
    public Image fill = null!;
    public IButton closeBtn = null!;

    Action<bool> ended = static _ => { };
    float time;
    int shownSeconds;

    /// <summary>Covers the whole game until the break has ended or was left.</summary>
    public static void Show(Action<bool> ended)
    {
        var page = Template();
        page.ended = ended;
        page.Node.Under(Stage.Current.Canvas(Stage.Layers.Length - 1));
    }

    protected override void Start()
    {
        tipText.Node.Add(new Localization()).Key = Tips.Next();
        closeBtn.onClick.AddListener(() => End(false));
        Stage.Pointer.Back += Leave;
    }

    protected override void Update(float dt)
    {
        time += dt;
        fill.Fill = MathF.Min(1, time / Length);
        int left = Math.Max(1, (int)MathF.Ceiling(Length - time));
        if (left != shownSeconds)
            timeText.Text = I18n.GetFormattedText("Break_text_left", shownSeconds = left);
        if (time >= Length)
            End(true);
    }

    protected override void Destroyed() => Stage.Pointer.Back -= Leave;

    /// <summary>The panels below don't get the key.</summary>
    void Leave()
    {
        Stage.Pointer.UseBack();
        End(false);
    }

    void End(bool isWatched)
    {
        if (Node.IsGone)
            return;
        Node.Destroy();
        ended(isWatched);
    }
}
