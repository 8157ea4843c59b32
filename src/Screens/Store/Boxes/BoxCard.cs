using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>One kind of treasure box: how many there are, and a button that opens them.</summary>
public sealed partial class BoxCard : Component
{
    /// <summary>The name of its icon.</summary>
    public required string Kind { get; init; }
    public required Image Picture { get; init; }
    public required Label Name { get; init; }
    public required Label Promise { get; init; }
    public required Label Count { get; init; }
    public required IButton Button { get; init; }
    public required Label ButtonText { get; init; }

    /// <param name="batch">How many one tap opens.</param>
    public void Show(int count, int batch)
    {
        Count.Text = count == 0 ? "" : $"x {count}";
        ButtonText.Text = batch == 0 ? I18n.GetText("Box_btn_nobox") : I18n.GetFormattedText("Box_btn_openbox", batch);
        Button.Paint(batch == 0 ? ButtonColour.Grey : ButtonColour.Green);
        Picture.Sprite = Kit.Sprite(count == 0 ? $"icon/empty {Kind}" : $"icon/{Kind}");
    }
}
