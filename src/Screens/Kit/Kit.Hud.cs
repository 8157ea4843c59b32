using Brast.UI;
using Host;

namespace Marrowfel.UI;

public static partial class Kit
{
    const float SideWidth = 124;

    /// <summary>What the player owns of a currency. The whole counter reacts; the plus says so.</summary>
    public static IButton Counter(
        this Node parent, string icon, float x, float y, float width, out Label number, out Image picture,
        bool hasPlus = true)
    {
        const float Height = 58;
        var counter = parent.Picture("capsule/counter", x, y, width, Height);
        float plus = hasPlus ? 46 : 8;
        picture = counter.Node.Icon(icon, 16 - width / 2, 0, 82);
        number = counter.Node.Title((44 - plus) / 2, 0, width - 74 - plus, 25);
        if (hasPlus)
            counter.Node.Picture("plus", width / 2 - 29, 0, 46, 46);
        return counter.Pressable();
    }

    /// <summary>
    /// Tells what is gained of a currency; hidden until then. Low enough for the gaps between rows, where it hides
    /// nothing.
    /// </summary>
    public static GainBadge GainBadge(this Node parent, float x, float y)
    {
        const float Width = 150;
        var badge = parent.Picture("capsule/gain", x, y, Width, 30).Node;
        var value = badge.Title(0, 0, Width - 16, 20);
        badge.Active = false;
        return badge.Add(new GainBadge { Value = value });
    }

    /// <summary>A column for <see cref="SideButton(Node, string)"/> that grows downwards from y.</summary>
    public static Node SideColumn(this Node parent, float x, float y)
    {
        var glass = parent.Glass(x, y, SideWidth, 0);
        glass.Node.Pivot = new(0.5f, 1);
        var buttons = glass.Node.Add(new LayoutGroup { PerLine = 1, Padding = new(0, 6, 0, 4) });
        glass.Node.Add(new SideColumn { Glass = glass, Buttons = buttons });
        return glass.Node;
    }

    public static SideButton SideButton(this Node column, string icon)
    {
        var place = column.Box(0, 0, SideWidth, 114, icon);
        place.Add<Veil>();
        var symbol = place.Icon(icon, 0, 11, 76).Node;
        var text = place.Title(0, -40, SideWidth + 2, 20);
        var mark = place.Mark(SideWidth / 2 - 24, 38, out var number);
        mark.Active = false;
        return place.Add(new SideButton
        {
            Button = place.Add(new IButton()),
            Symbol = symbol,
            Text = text,
            Mark = mark,
            Number = number,
        });
    }

    /// <summary>The ground of the five tabs at the foot of the screen.</summary>
    public static Image Foot(this Node parent, float x, float y, float width, float height) =>
        parent.Picture("foot/ground", x, y, width, height);

    /// <summary>A tab that stands on its lower edge at y.</summary>
    public static FootTab FootTab(this Node parent, string icon, float x, float y, float width, float height)
    {
        var face = parent.Picture("foot", x, y, width, height);
        var tab = face.Node;
        tab.Pivot = new(0.5f, 0);
        tab.ReachBeyond(TabReach);
        var symbol = tab.Icon(icon, 0, -60, 98).From(0.5f, 1);
        var text = tab.Title(0, 34, width - 24, 25).From(0.5f, 0);
        var closed = symbol.Node.Icon("lock", 26, -22, 60).Node;
        closed.Active = false;
        var mark = tab.Mark(-34, -22, out var number).From(1, 1);
        mark.Active = false;
        return tab.Add(new FootTab
        {
            Face = face,
            Icon = symbol,
            Text = text,
            Mark = mark,
            Number = number,
            Closed = closed,
            Size = new(width, height),
            Button = tab.Add(new IButton { isChangeScale = false }),
        });
    }
}
