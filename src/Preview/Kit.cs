/*
 * Provides the extension methods that panels and the HUD are laid out with, and a scrolling list
 * that reuses its rows. Box creates a placed node, and Picture, Title, Text, Button and Bar put
 * components on top of it. Window builds the common frame of a panel, and List joins a clipped
 * view, a Scroll and a PageList on one node. PageList.Data sets the content, after which each
 * scroll movement calls Place to swap rows in and out.
 */
using System.Numerics;

using Host;
using SkiaSharp;
namespace Preview;

/// The building blocks of all panels. Places are canvas units from the parent's middle, x right, y up.
public static class Kit
{
    /// <summary>
    /// Must be set before anything is laid out, because Picture looks its sprite up here;
    /// World.Fill does so first.
    /// </summary>
    public static Sheet Ui = null!;
    public static readonly SKColor Brown = new(0x5B, 0x3A, 0x4E), Soft = new(0x9A, 0x78, 0x7A), Sun = new(0xFF, 0xD2, 0x3A);

    public static Node Box(this Node parent, float x, float y, float w, float h, string name = "") => new Node(name) { Anchored = new(x, y), SizeDelta = new(w, h) }.Under(parent);
    public static Node Fill(this Node parent, string name = "") => new Node(name) { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One }.Under(parent);

    public static Image Picture(this Node parent, string sprite, float x, float y, float w, float h) => parent.Box(x, y, w, h, sprite).Add(new Image { Sprite = Ui[sprite] });
    /// Outlined letters, for titles, numbers and buttons.
    public static Label Title(this Node parent, float x, float y, float w, float size, string text = "", Side side = Side.Middle) =>
        parent.Box(x, y, w, size * 1.6f, "text").Add(new Label { Face = Sheets.Title, Size = size, Across = side, Text = text });
    /// Dark letters on light ground.
    public static Label Text(this Node parent, float x, float y, float w, float size, Side side = Side.Start) =>
        parent.Box(x, y, w, size * 1.6f, "text").Add(new Label { Face = Sheets.Plain, Size = size, Across = side, Colour = Brown, Outline = default });

    /// <summary>
    /// The picture goes on before the IButton, which looks for its graphic on creation. A size of 0
    /// derives the letters from the height: h = 100 gives 30.
    /// </summary>
    public static IButton Button(this Node parent, string sprite, float x, float y, float w, float h, out Label text, float size = 0)
    {
        var b = parent.Picture(sprite, x, y, w, h).Node.Add(new IButton { ischangeColor = true, refInterTime = .1f, changedColor = new(205, 205, 215) });
        text = b.Node.Title(0, h * .04f, w - 36, size > 0 ? size : h * .3f); return b;
    }
    public static IButton Button(this Node parent, string sprite, float x, float y, float w, float h) => parent.Picture(sprite, x, y, w, h).Node.Add(new IButton());

    /// <summary>
    /// Returns the coloured front, not the track behind it, so callers can set Fill on the result.
    /// </summary>
    public static Image Bar(this Node parent, float x, float y, float w, string colour = "green")
    {
        var back = parent.Picture("bar", x, y, w, 34);
        return back.Node.Picture("bar/" + colour, 0, 0, w, 34);
    }

    /// A dark ground that closes, a framed window, a ribbon with the title and a close button. Returns the window.
    public static Node Window(Node panel, float w, float h, out Label title, out IButton close, out IButton ground)
    {
        panel.AnchorMin = Vector2.Zero; panel.AnchorMax = Vector2.One;
        // The ground must stay child 0 and the window child 1: UIPanel.Hide and UIs.Show animate
        // Children[1] as the window.
        var dark = panel.Fill("ground").Add(new Image { Sprite = Ui["white"], Colour = new(20, 10, 40, 170) });
        ground = dark.Node.Add(new IButton { isChangeScale = false, isPublic = false });
        // The window catches the pointer itself; otherwise a press on its empty parts would reach
        // the ground and close the panel.
        var window = panel.Picture("panel", 0, 0, w, h); window.Catches = true; window.Node.Name = "window";
        title = window.Node.Picture("ribbon", 0, h / 2 + 4, 460, 80).Node.Title(0, 4, 420, 36);
        close = window.Node.Button("close", w / 2 - 20, h / 2 - 16, 88, 88);
        return window.Node;
    }

    /// A clipped field whose content hangs from its top and can be dragged.
    public static PageList List(this Node parent, float x, float y, float w, float h, float step)
    {
        var view = parent.Box(x, y, w, h, "list"); view.Add<Clip>(); view.Add<Veil>();
        // Anchors and pivot sit at the top edge, so a greater height extends the content downwards
        // and row 0 stays at the top.
        var content = new Node("content") { AnchorMin = new(0, 1), AnchorMax = new(1, 1), Pivot = new(.5f, 1) }.Under(view);
        view.Add(new Scroll { Content = content }); return view.Add(new PageList { Step = step });
    }
}

/// Shows many rows with as many nodes as fit: rows that leave are used again.
public sealed class PageList : Component
{
    public float Step; Scroll scroll = null!; int count; Func<Node>? template; Action<Node, int>? draw; Action<Node>? recycle;
    /// <summary>
    /// Shown rows are keyed by data index; free holds hidden nodes for reuse, and leaving is a
    /// scratch list that is empty between calls of Place.
    /// </summary>
    readonly Dictionary<int, Node> rows = []; readonly Stack<Node> free = []; readonly List<int> leaving = [];

    /// <summary>
    /// Starts again at the top with n rows. Nodes from an earlier call are reused, so item must
    /// keep building the same kind of row and drawRow must set everything that differs between
    /// entries.
    /// </summary>
    public void Data(int n, Func<Node> item, Action<Node, int> drawRow, Action<Node>? recycleRow = null)
    {
        // Found on first use, so that Place is subscribed to Moved only once.
        if (scroll == null) { scroll = Node.Need<Scroll>(); scroll.Moved += Place; }
        (count, template, draw, recycle) = (n, item, drawRow, recycleRow);
        scroll.Content.Size = new(Node.Size.X, n * Step); scroll.Content.Anchored = Vector2.Zero; scroll.Stop();
        foreach (var r in rows.Values) Free(r); rows.Clear(); Place();
    }
    public void UpdateList() { foreach (var (i, row) in rows) draw!(row, i); }
    /// <summary>
    /// An index out of view is skipped; its row is drawn from current data when it scrolls in.
    /// </summary>
    public void UpdateItemByIndex(int i) { if (rows.TryGetValue(i, out var row)) draw!(row, i); }
    void Free(Node row) { recycle?.Invoke(row); row.Active = false; free.Push(row); }

    void Place()
    {
        // With Step 158, a view 906 high and 8 rows, y = 100 gives rows 0 to 6 and y = 300 gives
        // rows 1 to 7. The limits hold when the content is pulled past its ends, and a count of 0
        // gives last = -1, so nothing is drawn.
        float y = scroll.Content.Anchored.Y; int first = Math.Max(0, (int)(y / Step)), last = Math.Min(count - 1, (int)((y + Node.Size.Y) / Step));
        foreach (var i in rows.Keys) if (i < first || i > last) leaving.Add(i);
        // Rows are freed before new ones are placed, so an entering row can take the node of one
        // that just left.
        foreach (var i in leaving) { rows.Remove(i, out var row); Free(row!); }
        leaving.Clear();
        for (int i = first; i <= last; i++)
        {
            if (rows.ContainsKey(i)) continue;
            if (!free.TryPop(out var row)) { row = template!().Under(scroll.Content); row.AnchorMin = row.AnchorMax = new(.5f, 1); }
            // A row's centre is half a step below its upper edge: row 2 sits at -395 for a Step of
            // 158.
            row.Anchored = new(0, -(i + .5f) * Step); row.Active = true; rows[i] = row; draw!(row, i);
        }
    }
}
