using System.Numerics;
using Art;
using Brast.UI;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

public static partial class Kit
{
    static readonly SKColor Dimmed = Tone.Hex("#140B30").WithAlpha(190);

    /// <summary>The node of a panel, as large as the screen.</summary>
    public static Node Screen<T>(out T panel) where T : UIPanel, new()
    {
        panel = new T();
        return new Node { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One }.Add(panel).Node;
    }

    /// <summary>
    /// The same for a panel whose window, its <see cref="UIPanel.TweenTarget"/>, grows when it comes.
    /// </summary>
    public static Node Popup<T>(out T panel) where T : UIPanel, new()
    {
        var root = Screen(out panel);
        panel.panelAnimation = EPanelAnimation.scale;
        panel.quipAnimation = EPanelAnimation.scale;
        return root;
    }

    /// <summary>A dark ground over all that lies behind; it catches the pointer and may close the panel.</summary>
    public static IButton Ground(this Node panel)
    {
        var ground = panel.Cover("ground").Add(new Image { Sprite = Host.Sprite.White, Colour = Dimmed });
        ground.Node.Add<MainButton>();
        return ground.Node.Add(new IButton { isChangeScale = false, isPublic = false });
    }

    /// <summary>
    /// A dark ground, a framed window, a ribbon with the title and a close button, which follow the window's size.
    /// Returns the window.
    /// </summary>
    public static Node Window(
        this Node panel, float width, float height, out Label title, out IButton close, out IButton ground,
        string ribbon = "orange")
    {
        ground = panel.Ground();
        var window = panel.Frame(0, 0, width, height);
        title = window.Ribbon(0, -1, MathF.Min(width - 250, 600), ribbon);
        title.Node.Parent!.From(0.5f, 1);
        close = window.CloseButton(-22, -16).From(1, 1);
        return window;
    }

    /// <summary>Makes a wrapped text as high as it needs, and its window higher than that by the rest.</summary>
    public static void FitTo(this Node window, Label text, float rest)
    {
        float height = text.Preferred.Y;
        text.Node.Size = text.Node.Size with { Y = height };
        window.Size = window.Size with { Y = height + rest };
    }

    /// <summary>A framed panel that lets nothing through.</summary>
    public static Node Frame(this Node parent, float x, float y, float width, float height)
    {
        var frame = parent.Picture("window", x, y, width, height);
        frame.Catches = true;
        frame.Node.Name = "window";
        return frame.Node;
    }

    /// <summary>A title on a ribbon: "orange", "blue", "green", "violet" or "red".</summary>
    public static Label Ribbon(
        this Node parent, float x, float y, float width, string colour = "orange", float size = 40)
    {
        var ribbon = parent.Picture($"ribbon/{colour}", x, y, width, 90);
        var title = ribbon.Node.Title(0, 2, width - 64, size);
        title.Outline = Interface.OutlineOn(ribbon.Sprite);
        return title;
    }

    /// <summary>The ground of a page below tabs or under a head, from side to side of its parent.</summary>
    public static Node Page(this Node parent, float y, float height, string ground = "cream")
    {
        var page = parent.Picture($"page/{ground}", 0, y, 0, height);
        page.Catches = true;
        page.Node.AnchorMin = new(0, 0.5f);
        page.Node.AnchorMax = new(1, 0.5f);
        return page.Node;
    }
}
