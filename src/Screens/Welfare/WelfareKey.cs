using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A key below the welfare hub that brings one of its pages.</summary>
public sealed class WelfareKey : Component
{
    const float Width = 190;
    const float Height = 162;

    public required AwardesPanelType Type { get; init; }
    public required WelfarePage Page { get; init; }

    /// <summary>Its name, as a key of the texts.</summary>
    public required string Name { get; init; }

    public required IButton Button { get; init; }
    public required Image Face { get; init; }
    public required Label Text { get; init; }
    public required Node Mark { get; init; }

    public static WelfareKey In(
        Node parent, float x, float y, AwardesPanelType type, string icon, string name, WelfarePage page)
    {
        var face = parent.Picture("place", x, y, Width, Height);
        face.Node.Icon(icon, 0, 20, 106);
        return face.Node.Add(new WelfareKey
        {
            Type = type,
            Page = page,
            Name = name,
            Button = face.Pressable(),
            Face = face,
            Text = face.Node.Title(0, -50, 170, 25),
            Mark = face.Node.Mark(84, 72),
        });
    }

    public void Show(bool isChosen)
    {
        Face.Sprite = Kit.Sprite(isChosen ? "place/chosen" : "place");
        Mark.Active = Page.IsMarked;
    }
}
