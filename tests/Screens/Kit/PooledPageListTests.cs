using System.Numerics;
using Host;
using Marrowfel.UI;

namespace Screens.Tests;

public sealed class PooledPageListTests
{
    const string Cell = "pooled cell";
    const string Dot = "pooled dot";

    readonly Stage stage = new();
    readonly List<int> drawn = [];

    public PooledPageListTests()
    {
        stage.Failed += (fault, _) => throw fault;
        stage.Resize(1080, 1920);
        var assets = new App(Path.GetTempPath(), "").Assets;
        assets.Add(Cell, () => new Template(Cell, () => new Node { Size = new(100) }.Add(new IPageListItem()).Node));
        assets.Add(Dot, () => new Template(Dot, () => new Node { Size = new(20) }.Add(new Toggle()).Node));
    }

    /// <summary>A frame of 300 x 200.</summary>
    T Make<T>(T list, Vector2 page = default) where T : PooledPageList
    {
        var frame = stage.Canvas(2).Box(0, 0, 300, 200);
        frame.Add<Veil>();
        frame.Cover("ViewPort").Cover("Content").Add(new IPageGrid { Page = page });
        list.onItemUpdateAction = (index, _) => drawn.Add(index);
        return frame.Add(list);
    }

    static IEnumerable<int> Shown(Component list) => list.Node.Find("ViewPort/Content").Children.ToArray()
        .Where(cell => cell.Active).Select(cell => cell.Need<IPageListItem>().index).Order();

    [Fact]
    public void Cells_that_leave_a_long_grid_come_back_at_its_other_end()
    {
        var list = Make(new SelectPageList { m_BufferNo = 1 }, page: new(2, 3));
        list.Data(20, Cell);
        var content = list.Node.Find("ViewPort/Content");
        Assert.Equal(9, content.Children.Length);
        Assert.Equal(new(300, 700), content.Size);
        drawn.Clear();
        list.MoveToItemByIndex(6);
        Assert.Empty(drawn);
        list.MoveToItemByIndex(9);
        Assert.Equal([9, 10, 11], drawn);
        list.MoveToItemByIndex(19);
        Assert.Equal(Enumerable.Range(12, 8), Shown(list));
        list.MoveToItemByIndex(0);
        Assert.Equal(Enumerable.Range(0, 9), Shown(list));
        list.Data(4);
        Assert.Equal([0, 1, 2, 3], Shown(list));
        list.Data(0);
        Assert.Empty(Shown(list));
    }

    [Theory]
    [InlineData(e_Direction.Vertical)]
    [InlineData(e_Direction.Horizontal)]
    public void A_drag_ends_on_a_selected_entry(e_Direction direction)
    {
        var list = Make(
            new SelectPageList { m_Direction = direction, NeedSelect = true, firsttarget = 3, coefficient = 0.25f },
            page: direction == e_Direction.Vertical ? new(2, 1) : new(1, 3));
        List<int> selected = [];
        list.onItemEndAction = (index, cell) =>
        {
            Assert.Equal(index, cell.Need<IPageListItem>().index);
            selected.Add(index);
        };
        list.Data(10, Cell);
        stage.Drag(list.Node, direction == e_Direction.Vertical ? new(0, 90) : new(-90, 0));
        stage.Drag(list.Node, direction == e_Direction.Vertical ? new(0, -5000) : new(5000, 0));
        Assert.Equal([3, 4, 0], selected);
    }

    [Fact]
    public void Cells_grow_with_the_list()
    {
        var list = Make(new SelectPageList { stdWidth = 150, stdHeight = 200 }, page: new(2, 1));
        list.Data(3, Cell);
        Assert.Equal(new Vector2(2), list.Node.Find("ViewPort/Content").Children[0].Scale);
    }

    [Theory]
    [InlineData(e_Direction.Vertical, 120)]
    [InlineData(e_Direction.Horizontal, -120)]
    public void Pages_switch_with_a_drag_or_a_dot(e_Direction direction, float way)
    {
        var list = Make(new SwitchPageList { m_Direction = direction });
        list.togglePoints = stage.Canvas(2).Box(0, 400, 300, 20).Add(new ToggleGroup());
        list.Data(8, Cell, Dot);
        int axis = direction == e_Direction.Vertical ? 1 : 0;
        float At() => Math.Abs(list.Node.Find("ViewPort/Content").Anchored[axis]);

        var units = new Vector2();
        units[axis] = way;
        stage.Drag(list.Node, units);
        Assert.Equal(100, At());
        var dots = list.togglePoints.Node.Children;
        Assert.Same(dots[1], list.togglePoints.Chosen!.Node);
        dots[3].Need<Toggle>().IsOn = true;
        Assert.Equal(300, At());

        list.togglePoints = null;
        list.Data(4);
        Assert.Equal(direction == e_Direction.Vertical ? 200 : 100, At());
        list.Data(1);
        stage.Drag(list.Node, units);
        Assert.Equal(0, At());
        Assert.Equal([0], Shown(list));
    }
}
