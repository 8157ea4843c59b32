using Art;
using Host;

namespace Marrowfel.UI;

/// <summary>A line about an attribute: its name, its value, and what it would be, in green or red.</summary>
public sealed class EquipAttrs : Component
{
    public required Label leftText { get; init; }
    public required Label centerText { get; init; }
    public required Label rightText { get; init; }

    public static EquipAttrs In(Node parent, float x, float y, float width)
    {
        var line = parent.Well(x, y, width, 76).Node;
        return line.Add(new EquipAttrs
        {
            leftText = line.Text(-width * 0.25f + 12, 0, width * 0.42f, 28),
            centerText = line.Heading(width * 0.11f, 0, width * 0.24f, 32, side: Side.End),
            rightText = line.Heading(width * 0.36f, 0, width * 0.22f, 32, side: Side.End),
        });
    }

    /// <param name="value2">Empty when nothing would change.</param>
    public void InitDisplay(string guide, string value1, string value2, bool upFlag)
    {
        (leftText.Text, centerText.Text, rightText.Text) = (guide, value1, value2);
        rightText.Colour = upFlag ? Palette.Gain : Palette.Loss;
    }
}
