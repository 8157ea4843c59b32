using System.Globalization;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>Fills the screen for two seconds when the reels bring a fortune. A tap ends it.</summary>
public sealed partial class BigWin : Component
{
    const float WidestTitle = 1040;
    const float Opening = 0.4f;
    const float Counting = 0.8f;
    const float Rest = 0.5f;
    const float Closing = 0.3f;

    Sheet? headline;
    BigNum amount;
    Action closed = static () => { };
    Tween? show;

    public required IButton Screen { get; init; }

    /// <summary>The words as a picture, and as a text for scripts that the game's face lacks.</summary>
    public required Image Headline { get; init; }
    public required Label Title { get; init; }

    public required Label Amount { get; init; }
    public required Image Icon { get; init; }

    /// <param name="closed">Called when it is over, or tapped away.</param>
    public void Open(Sprite icon, BigNum amount, Action closed)
    {
        this.amount = amount;
        this.closed = closed;
        show?.Kill();
        Node.Active = true;
        Node.Alpha = 0;
        Icon.Sprite = icon;
        var title = Title.Node.Parent!;
        title.Scale = default;
        Count(0);
        show = Tweens.Sequence()
            .Append(title.ScaleTo(1, Opening).Ease(Ease.OutBack))
            .Join(Node.FadeTo(1, Opening / 2))
            .Append(Tweens.Value(0, 1, Counting, Count))
            .Append(Amount.Node.Parent!.ScaleTo(1.15f, 0.1f))
            .Append(Amount.Node.Parent!.ScaleTo(1, 0.15f))
            .Wait(Rest - 0.25f)
            .Append(Node.FadeTo(0, Closing))
            .Then(Close);
    }

    /// <summary>Draws the words beforehand; they are the same for the whole game unless the language changes.</summary>
    public void RefreshText()
    {
        string text = I18n.GetText("Casino_title_bigwin") ?? "";
        if (text == Title.Text)
            return;
        Title.Text = text;
        if (Art.Headline.CanWrite(text))
            Studio.Current.Draw(() => DrawHeadline(text), ShowHeadline);
        else
            ShowHeadline(null);
    }

    static Sheet DrawHeadline(string text)
    {
        var sheet = Art.Headline.Make(text);
        Studio.Current.Use(sheet);
        return sheet;
    }

    void ShowHeadline(Sheet? sheet)
    {
        if (headline != null)
            Studio.Current.Drop(headline);
        headline = sheet;
        Headline.Sprite = sheet?.Sprites.First();
        Headline.NativeSize();
        Headline.Node.Scale = new(MathF.Min(1, WidestTitle / Headline.Node.Size.X));
        Title.Node.Active = sheet == null;
    }

    protected override void Start() => Screen.onClick.AddListener(Close);

    void Close()
    {
        show?.Kill();
        Node.Active = false;
        closed();
    }

    void Count(float part)
    {
        var value = amount * part;
        Amount.Text = value.Unit == 0 ? $"+{value.ToInt().ToString(CultureInfo.InvariantCulture)}" : $"+{value}";
    }
}
