using Art;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// One dungeon of the hall: its place, what it pays, and the entries that are left. All of it is a button.
/// </summary>
public sealed class DuplicatesItem : Component
{
    public const float Width = 332;
    public const float Height = 238;

    public required IButton button { get; init; }

    /// <summary>Its place is shown above.</summary>
    public required Node Chosen { get; init; }
    public required Label Name { get; init; }
    public required Image Prize { get; init; }
    public required Label Entries { get; init; }
    public required Node suo { get; init; }
    public required Label suoText { get; init; }

    public static DuplicatesItem In(Node parent, float x, float y, string scene, string icon, string colour)
    {
        var place = parent.Box(x, y, Width, Height, "dungeon");
        var reach = place.Add<Veil>();
        var chosen = place.Halo(0, 0, Width, Height).Node;
        chosen.Active = false;
        var view = place.Vista(scene, 0, 0, Width, Height, colour, -0.1f);
        view.Fade(Palette.Night.WithAlpha(225), true, 0, 60 - Height / 2, Width, 150);
        view.Picture("light", 74, 24, 220, 220).Colour = Palette.WarmLight.WithAlpha(130);
        var prize = view.Icon(icon, 74, 26, 136);
        var chip = view.Picture("capsule", 20 - Width / 2, Height / 2 - 36, 172, 44).Node;
        chip.Pivot = new(0, 0.5f);
        var entries = chip.Title(0, 0, 156, 22);
        entries.Colour = Palette.Sun;
        chip.Add(new FitWidth { Text = entries, Most = Width - 40, Margin = 32 });
        var name = view.Title(0, 44 - Height / 2, Width - 28, 28, side: Side.Start);
        var text = view.Closed(Width + 18, Height + 18, "", 25);
        text.Node.Size = text.Node.Size with { X = Width - 56 };
        return place.Add(new DuplicatesItem
        {
            button = reach.Node.Add(new IButton()),
            Chosen = chosen,
            Name = name,
            Prize = prize,
            Entries = entries,
            suo = text.Node.Parent!,
            suoText = text,
        });
    }

    /// <param name="clickCall">Opens the dungeon, or says why it is closed.</param>
    public void Init(DuplicatesTypeInfo data, Action<DuplicatesType> clickCall)
    {
        button.Enabled = data.type != DuplicatesType.other;
        button.onClick.SetListener(() => clickCall(data.type));
    }

    /// <param name="entries">What is left today, or how far the player is.</param>
    /// <param name="closed">When it opens; null once it is open.</param>
    public void Show(string? name, string entries, string? closed)
    {
        Name.Text = name;
        Name.Node.MoveLast();
        Entries.Text = entries;
        Entries.Node.Parent!.Active = closed == null && entries != "";
        suo.Active = closed != null;
        suoText.Text = closed;
    }
}
