using System.Numerics;
using Art;
using Host;

namespace Marrowfel.UI;

public enum ButtonColour
{
    /// <summary>The thing to do next, gain, done.</summary>
    Green,

    /// <summary>A second choice.</summary>
    Blue,

    /// <summary>An offer, a limit to break, something that runs by itself.</summary>
    Orange,

    /// <summary>A neutral tool.</summary>
    Violet,

    /// <summary>A reward for a video.</summary>
    Sponsor,

    /// <summary>Close, danger.</summary>
    Red,

    /// <summary>Not possible now.</summary>
    Grey,
}

/// <summary>
/// Keeps what stands on a button in order: icon and text centred together, also after the text has changed, and the
/// text's outline in a dark shade of the button, whatever colour code gives it.
/// </summary>
public sealed class ButtonFace : Component
{
    const float Margin = 17;
    const float Gap = 10;

    Sprite? face;

    /// <summary>One or two lines; each may have an icon at its left.</summary>
    public List<Line> Lines { get; init; } = [];

    /// <summary>Whether somebody else decides about the outlines.</summary>
    public bool HasOwnOutline { get; init; }

    public sealed class Line(Label text, Image? icon)
    {
        internal float Width = -1;

        public Label Text => text;
        public Image? Icon => icon;
    }

    protected override void LateUpdate(float dt)
    {
        var image = Node.Need<Image>();
        if (image.Sprite != face && !HasOwnOutline)
            TakeOutline(image);
        foreach (var line in Lines)
            Arrange(line);
    }

    void TakeOutline(Image image)
    {
        face = image.Sprite;
        foreach (var line in Lines)
            line.Text.Outline = Interface.OutlineOn(face);
    }

    void Arrange(Line line)
    {
        float icon = line.Icon is { Node.Active: true } picture ? picture.Node.Size.X + Gap : 0;
        float text = MathF.Min(line.Text.Preferred.X, Node.Size.X - 2 * Margin - icon);
        if (text + icon == line.Width)
            return;
        line.Width = text + icon;
        Place(line.Text.Node, icon / 2, text + 1);
        if (icon > 0)
            Place(line.Icon!.Node, (icon - Gap - line.Width) / 2, icon - Gap);
    }

    static void Place(Node node, float x, float width)
    {
        node.Anchored = new Vector2(x, node.Anchored.Y);
        node.Size = new Vector2(width, node.Size.Y);
    }
}
