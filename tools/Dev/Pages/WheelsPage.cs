using System.Numerics;
using Art;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>A list that comes to rest on a selected line, a grid, and pages with a dot for each.</summary>
public sealed class WheelsPage : Page
{
    const string Row = "wheel row";
    const string Dot = "page dot";

    public override void Build(Stage stage)
    {
        var assets = new App(Path.Combine(Path.GetTempPath(), "marrowfel-wheels"), "").Assets;
        assets.Add(Row, () => new Template(Row, MakeRow));
        assets.Add(Dot, () => new Template(Dot, MakeDot));
        Interface.Make(stage.PixelsPerUnit);
        var page = stage.Canvas(0);
        page.Page(0, 1920);

        var wheel = Put(page, 560, 300, 548, new(5, 1), new SelectPageList
        {
            NeedSelect = true,
            target = 2,
            firsttarget = 7,
        });
        var chosen = page.Heading(0, 240, 600, 40, side: Side.Middle);
        wheel.onItemEndAction = (index, _) => chosen.Text = $"Selected: {index + 1}";
        wheel.Data(40, Row);

        var grid = Put(page, -60, 960, 436, new(4, 3), new SelectPageList { coefficient = 1 });
        grid.Data(100, Row);

        var pages = Put(page, -500, 300, 100, default, new SwitchPageList { m_Direction = e_Direction.Horizontal });
        pages.togglePoints = page.Box(0, -600, 200, 30).Add(new ToggleGroup());
        pages.Data(5, Row, Dot);
        for (int i = 0; i < 5; i++)
            pages.togglePoints.Node.Children[i].Anchored = new(i * 42, 0);
    }

    static T Put<T>(Node page, float y, float width, float height, Vector2 lines, T list)
        where T : PooledPageList
    {
        var frame = page.Box(0, y, width, height, "wheel");
        frame.Add<Veil>();
        var opening = frame.Cover("ViewPort");
        opening.Add(new Clip());
        opening.Cover("Content").Add(new IPageGrid { Page = lines, CellGap = new(30, 12) });
        list.onItemUpdateAction = (index, cell) => cell.Children[0].Need<Label>().Text = $"{index + 1}";
        return frame.Add(list);
    }

    static Node MakeRow()
    {
        var row = new Node("row") { Size = new(300, 100) };
        row.Add(new IPageListItem());
        row.Add(new Image { Sprite = Kit.Sprite("card") });
        row.Heading(0, 0, 280, 40, side: Side.Middle);
        return row;
    }

    static Node MakeDot()
    {
        var dot = new Node("dot") { Size = new(30, 30) };
        dot.Add(new Image { Sprite = Kit.Sprite("cell/1") });
        var mark = dot.Cover("mark");
        mark.Add(new Image { Sprite = Kit.Sprite("icon/diamond") });
        dot.Add(new Toggle { Mark = mark });
        return dot;
    }
}
