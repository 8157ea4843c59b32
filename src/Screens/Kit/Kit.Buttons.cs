using System.Numerics;
using Art;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

public static partial class Kit
{
    /// <summary>The smallest width and height that reacts.</summary>
    const float Finger = 96;

    /// <summary>From this height on a button has the finer proportions of the large ones.</summary>
    const float LargeButton = 122;

    /// <summary>The middle of a button's face lies above its lip.</summary>
    const float FaceMiddle = 0.05f;

    /// <summary>What letters may take of a button.</summary>
    const float FaceHeight = 0.76f;

    /// <summary>Between two lines on a button, as a part of the lower one's height.</summary>
    const float LineGap = 0.6f;

    /// <summary>The same where both are small: Thai and Hindi have marks below their letters.</summary>
    const float SmallLineGap = 0.5f;

    /// <summary>Letters are higher than their size by the width of their stroke.</summary>
    const float LetterHeight = 1 + Lettering.Bold;

    /// <summary>A button with a text, and a symbol beside it if one is named. A size of 0 follows the height.</summary>
    public static IButton Button(
        this Node parent, ButtonColour colour, float x, float y, float width, float height, out Label text,
        string icon = "", float size = 0)
    {
        var button = parent.Button(colour, x, y, width, height);
        size = size > 0 ? size : TextSize(height * 0.31f);
        float middle = height * FaceMiddle;
        text = button.Node.Title(0, middle, width - 34, size).Tall(height * FaceHeight);
        var symbol = icon == "" ? null : button.Node.Icon(icon, 0, middle, size * 1.9f);
        button.Node.Add(new ButtonFace { Lines = { new ButtonFace.Line(text, symbol) } });
        return button;
    }

    /// <summary>
    /// A button that says what it does above and what that costs below. A size of 0 follows the height.
    /// </summary>
    public static IButton PriceButton(
        this Node parent, ButtonColour colour, float x, float y, float width, float height,
        out Label text, out Label price, out Image currency, string icon = "coin", float textSize = 0)
    {
        float priceSize = TextSize(height * (textSize > 0 ? 0.19f : 0.235f));
        float gap = priceSize * (textSize > 0 ? LineGap : SmallLineGap);
        textSize = textSize > 0 ? textSize : priceSize;
        float half = ((textSize + priceSize) * LetterHeight + gap) / 2;
        float middle = height * FaceMiddle;
        var button = parent.Button(colour, x, y, width, height);
        text = button.Node.Title(0, middle + half - textSize * LetterHeight / 2, width - 34, textSize);
        price = button.Node.Title(0, middle - half + priceSize * LetterHeight / 2, width - 34, priceSize);
        currency = button.Node.Icon(icon, 0, middle - half + priceSize * LetterHeight / 2, priceSize * 1.75f);
        button.Node.Add(new ButtonFace
        {
            Lines = { new ButtonFace.Line(text, null), new ButtonFace.Line(price, currency) },
        });
        return button;
    }

    /// <summary>An empty button.</summary>
    public static IButton Button(this Node parent, ButtonColour colour, float x, float y, float width, float height) =>
        parent.Picture(Face(colour, height), x, y, width, height).Pressable();

    /// <summary>A square button with a symbol only.</summary>
    public static IButton IconButton(
        this Node parent, ButtonColour colour, string icon, float x, float y, float size, float part = 0.62f)
    {
        var button = parent.Button(colour, x, y, size, size);
        button.Node.Icon(icon, 0, size * FaceMiddle, size * part);
        return button;
    }

    /// <summary>Another colour for another meaning.</summary>
    public static void Paint(this IButton button, ButtonColour colour) =>
        button.Node.Need<Image>().Sprite = Sprite(Face(colour, button.Node.Size.Y));

    public static bool Wears(this IButton button, ButtonColour colour) =>
        button.Node.Get<Image>()?.Sprite == Sprite(Face(colour, button.Node.Size.Y));

    public static IButton CloseButton(this Node parent, float x, float y, float size = 92) =>
        parent.IconButton(ButtonColour.Red, "cross", x, y, size, 0.56f);

    /// <summary>
    /// Makes a whole picture react: cards, rows, cells. What is smaller than a finger reacts around it too.
    /// </summary>
    public static IButton Pressable(this Graphic graphic)
    {
        var node = graphic.Node;
        var reach = Vector2.Max(node.Size, new Vector2(Finger));
        if (reach != node.Size)
        {
            var around = node.Box(0, 0, reach.X, reach.Y, "reach");
            around.MoveToPlace(0);
            around.Add<Veil>();
        }
        return node.Add(new IButton());
    }

    static string Face(ButtonColour colour, float height) =>
        $"button/{colour.ToString().ToLowerInvariant()}{(height < LargeButton ? "" : " large")}";
}
