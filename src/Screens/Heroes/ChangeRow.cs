using Art;
using Host;

namespace Marrowfel.UI;

/// <summary>A value as it is and as it will be.</summary>
public sealed class ChangeRow : Component
{
    public required Label Name { get; init; }
    public required Label Old { get; init; }
    public required Label New { get; init; }
    public required Node Arrow { get; init; }

    /// <param name="card">The kind of card that it is written on.</param>
    public static ChangeRow In(
        Node parent, string icon, float x, float y, float width, string card = "claimed")
    {
        const float Height = 64;
        const float IconRoom = 78;
        const float NameEnd = -40;
        var row = parent.Card(x, y, width, Height, card).Node;
        float left = -width / 2;
        row.Icon(icon, left + 44, 0, 54);
        var arrow = row.Icon("next", 160, 0, 46).Node;
        var gain = row.Heading(width / 2 - 106, 0, 170, 32, side: Side.Middle);
        gain.Colour = Palette.Gain;
        var old = row.Heading(52, 0, 170, 28, side: Side.Middle);
        old.Colour = Palette.SoftText;
        return row.Add(new ChangeRow
        {
            Name = row.Heading((left + NameEnd + IconRoom) / 2, 0, NameEnd - left - IconRoom, 25),
            Old = old,
            New = gain,
            Arrow = arrow,
        });
    }

    public void Show(string? name, string old, string gained)
    {
        (Name.Text, Old.Text, New.Text) = (name, old, gained);
        Arrow.Active = true;
    }

    /// <summary>A value that won't change any more.</summary>
    public void ShowLast(string? name, string value)
    {
        Show(name, "", value);
        Arrow.Active = false;
    }
}
