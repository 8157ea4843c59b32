using Brast.UI;
using Host;

namespace Marrowfel.UI;

public static partial class Kit
{
    /// <summary>What the player owns of a currency. The whole counter reacts; the plus says so.</summary>
    public static IButton Counter(
        this Node parent, string icon, float x, float y, float width, out Label number, out Image picture,
        bool hasPlus = true)
    {
        const float Height = 58;
        var counter = parent.Picture("capsule/counter", x, y, width, Height);
        float plus = hasPlus ? 46 : 8;
        picture = counter.Node.Icon(icon, 16 - width / 2, 0, 82);
        number = counter.Node.Title((52 - plus) / 2, 0, width - 66 - plus, 25);
        if (hasPlus)
            counter.Node.Picture("plus", width / 2 - 29, 0, 46, 46);
        return counter.Pressable();
    }

    /// <summary>Tells what is gained of a currency; hidden until then.</summary>
    public static GainBadge GainBadge(this Node parent, float x, float y)
    {
        const float Width = 164;
        var badge = parent.Picture("capsule/gain", x, y, Width, 40).Node;
        var value = badge.Title(0, 0, Width - 16, 22);
        badge.Active = false;
        return badge.Add(new GainBadge { Value = value });
    }

    /// <summary>A symbol with its name below, on glass at the side of the battle.</summary>
    public static IButton SideButton(this Node parent, string icon, float x, float y, out Label name, out Node mark)
    {
        const float Width = 124;
        var place = parent.Box(x, y, Width, 130, icon);
        place.Add<Veil>();
        place.Icon(icon, 0, 18, 92);
        name = place.Title(0, -42, Width - 8, 20);
        mark = place.Mark(Width / 2 - 24, 50);
        return place.Add(new IButton());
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
        var symbol = tab.Icon(icon, 0, -60, 98).From(0.5f, 1);
        var text = tab.Title(0, 34, width - 24, 25).From(0.5f, 0);
        var mark = tab.Mark(-34, -22, out var number).From(1, 1);
        mark.Active = false;
        return tab.Add(new FootTab
        {
            Face = face,
            Icon = symbol,
            Text = text,
            Mark = mark,
            Number = number,
            Size = new(width, height),
            Button = tab.Add(new IButton { isChangeScale = false }),
        });
    }
}
