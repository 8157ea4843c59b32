using Host;

namespace Marrowfel.UI;

/// <summary>One gift of a day: its picture and how many.</summary>
public sealed class WeeklyGizmo : Component
{
    public required Image logoImg { get; init; }
    public required Label valueText { get; init; }

    public static WeeklyGizmo In(Node parent, float x, float y, float size)
    {
        var gift = parent.Box(x, y, size, size, "gift");
        return gift.Add(new WeeklyGizmo
        {
            logoImg = gift.Icon("gift", 0, 0, size),
            valueText = gift.Title(0, -size * 0.4f, size, 28),
        });
    }

    public void InitDisplay(Sprite sprite, string value)
    {
        logoImg.Sprite = sprite;
        valueText.Text = value;
    }
}
