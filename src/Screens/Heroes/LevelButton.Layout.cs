using Host;

namespace Marrowfel.UI;

partial class LevelButton
{
    public static LevelButton In(
        Node parent, float x, float y, float width, float height,
        string levelCurrency = "coin", string breakCurrency = "dust",
        float textSize = 0)
    {
        var button = parent.PriceButton(
            ButtonColour.Green, x, y, width, height, out var text, out var price, out var currency,
            textSize: textSize);
        var note = button.Node.Title(0, 3, width - 34, MathF.Max(28, textSize)).Tall(height - 20);
        return button.Node.Add(new LevelButton
        {
            Button = button,
            Text = text,
            Price = price,
            Currency = currency,
            LevelCurrency = Kit.Sprite($"icon/{levelCurrency}"),
            BreakCurrency = Kit.Sprite($"icon/{breakCurrency}"),
            Note = note,
        });
    }
}
