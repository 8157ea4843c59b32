using System.Numerics;
using Host;

namespace Tests.Host;

public sealed class PointerTests
{
    readonly Stage stage = new();
    readonly List<string> log = [];

    public PointerTests() => stage.Failed += (e, _) => throw e;

    sealed class Button(List<string> log) : Component, IPress, IHover
    {
        public void Down(Pointer pointer)
        {
            Node.Scale *= 0.8f;
            log.Add($"{Node.Name} down");
        }

        public void Up(Pointer pointer) => log.Add($"{Node.Name} up");

        public void Exit(Pointer pointer) => log.Add($"{Node.Name} exit");

        public void Enter(Pointer pointer) => log.Add($"{Node.Name} enter");

        public void Leave(Pointer pointer) => log.Add($"{Node.Name} leave");
    }

    sealed class Page(List<string> log) : Component, IDrag
    {
        public void BeginDrag(Pointer pointer) => log.Add("begin");

        public void Drag(Pointer pointer) => log.Add("drag");

        public void EndDrag(Pointer pointer) => log.Add($"drop on {pointer.Over?.Name}");
    }

    Node Box(string name, float x, float y, float size = 100, Node? parent = null)
    {
        var node = new Node(name) { Anchored = new(x, y), Size = new(size) }.Under(parent ?? stage.Canvas(2));
        node.Add<Veil>();
        return node;
    }

    Node MakeButton(string name, float x, float y, Node? parent = null)
    {
        var node = Box(name, x, y, 100, parent);
        node.Add(new Button(log));
        return node;
    }

    void Send(Input input, Node at, float x = 0, float y = 0)
    {
        stage.Pointer.Send(input, stage.ToPixel(at.Parent!.ToWorld(at.Anchored + new Vector2(x, y))));
        stage.Step(1 / 60f);
    }

    [Fact]
    public void The_front_most_thing_gets_the_press_and_its_parent_may_take_it()
    {
        var button = MakeButton("button", 0, 0);
        Box("picture", 10, 0, 50, button);
        stage.Click(button);
        Assert.Equal(["button down", "button up", "button enter"], log);
        Box("cover", 0, 0).Under(stage.Canvas(3));
        log.Clear();
        stage.Click(button);
        Assert.Equal(["button leave"], log);
    }

    [Fact]
    public void A_slow_machine_makes_no_click_longer_than_it_was()
    {
        var pointer = stage.Pointer;
        pointer.Send(Input.Down, default, age: 0.05f);
        stage.Step(2);                              // the frame before it was slow
        Assert.Equal(0.05f, pointer.HeldFor, 0.001f);
        stage.Step(1.5f);
        Assert.Equal(1.55f, pointer.HeldFor, 0.001f);
        pointer.Send(Input.Up, default, age: 1.45f);        // and this one tells too late
        stage.Step(0.1f);
        stage.Step(0.1f);
        Assert.Equal(0.2f, pointer.HeldFor, 0.001f);
    }

    [Theory]
    [InlineData("hidden", "button")]
    [InlineData("squeezed", "button")]
    [InlineData("clipped", "button")]
    [InlineData("holed", "button")]
    [InlineData("disabled", "button")]
    [InlineData("destroyed", "button")]
    [InlineData("transparent", "cover")]
    public void What_is_not_there_catches_nothing(string state, string hit)
    {
        var button = MakeButton("button", 0, 0);
        var frame = Box("frame", 0, 300, 100);
        var cover = new Node("cover") { Anchored = new(0, -300), Size = new(500) }.Under(frame);
        var graphic = cover.Add(new Hole { Open = state == "holed", Catches = true });
        cover.Active = state != "hidden";
        cover.Scale = new(state == "squeezed" ? 0 : 1);
        cover.Alpha = state == "transparent" ? 0 : 1;
        graphic.Enabled = state != "disabled";
        if (state == "clipped")
            frame.Add<Clip>();
        if (state == "destroyed")
            cover.Destroy();
        Assert.Equal(hit, stage.Pointer.At(stage.ToPixel(button.ToWorld(default)))?.Name);
    }

    sealed class Hole : Graphic
    {
        public bool Open;

        public override void Paint(Painter painter) { }

        public override bool Hit(Vector2 point) => !Open && base.Hit(point);
    }

    [Fact]
    public void Leaving_ends_a_press_but_a_button_that_shrinks_stays_under_the_finger()
    {
        var button = MakeButton("button", 0, 0);
        Send(Input.Down, button, 48);
        Send(Input.Move, button, 47);
        Send(Input.Up, button, 47);
        Assert.Equal(["button down", "button up"], log[..2]);
        button.Scale = Vector2.One;
        log.Clear();
        Send(Input.Down, button);
        Send(Input.Move, button, 60);
        Send(Input.Move, button);
        Send(Input.Up, button);
        Assert.Equal(["button down", "button exit"], log[..2]);
        Assert.DoesNotContain("button up", log);
    }

    [Theory]
    [InlineData("hide")]
    [InlineData("destroy")]
    [InlineData("blur")]
    public void What_disappears_while_it_is_pressed_is_let_go(string how)
    {
        var button = MakeButton("button", 0, 0);
        Send(Input.Down, button);
        if (how == "hide")
            button.Active = false;
        else if (how == "destroy")
            button.Destroy();
        else
            stage.Pointer.Send(Input.Blur);
        stage.Step(1 / 60f);
        stage.Pointer.Send(Input.Up, stage.Pointer.Pixel);
        stage.Step(1 / 60f);
        Assert.Equal(["button down", "button exit"], log[..2]);
        Assert.DoesNotContain("button up", log);
    }

    [Fact]
    public void A_drag_goes_to_the_page_while_the_button_stays_pressed_and_tells_where_it_ends()
    {
        var page = Box("page", 0, 0, 600);
        page.Add(new Page(log));
        var button = MakeButton("button", 0, 0, page);
        Box("seat", 200, 0, 50, page);
        Send(Input.Down, button);
        Send(Input.Move, button, 8);
        Assert.False(stage.Pointer.Dragging);
        Send(Input.Move, button, 30);
        Assert.Equal(["button down", "begin", "drag"], log);
        Send(Input.Up, button, 200);
        Assert.Equal(["button exit", "drag", "drop on seat"], log[3..]);
        Assert.Equal("button", stage.Pointer.PressedOn!.Name);
    }

    [Fact]
    public void The_wheel_scrolls_the_nearest_list_that_moves_that_way()
    {
        var page = MakeList("page", stage.Canvas(2), 800);
        page.Vertical = true;
        var row = MakeList("row", page.Content, 300);
        (row.Vertical, row.Horizontal) = (false, true);
        stage.Pointer.Send(Input.Move, stage.ToPixel(row.Node.ToWorld(default)));
        stage.Pointer.Send(Input.Wheel, new(0, -1));
        stage.Play(1);
        Assert.Equal((140, 0), (MathF.Round(page.Content.Y), row.Content.X));
        page.Enabled = false;
        stage.Pointer.Send(Input.Wheel, new(0, -1));
        stage.Play(1);
        Assert.Equal((140, -140), (MathF.Round(page.Content.Y), MathF.Round(row.Content.X)));
    }

    [Fact]
    public void A_press_holds_a_gliding_list()
    {
        var list = MakeList("list", stage.Canvas(2), 400);
        list.Velocity = new(0, 1000);
        stage.Play(0.1f);
        stage.Click(list.Node);
        float held = list.Content.Y;
        stage.Play(0.2f);
        Assert.InRange(held, 50, 150);
        Assert.Equal(held, list.Content.Y);
    }

    static Scroll MakeList(string name, Node parent, float size)
    {
        var node = new Node(name) { Size = new(size) }.Under(parent);
        node.Add<Veil>();
        var content = new Node("content") { Size = new(size * 3) }.Under(node);
        return node.Add(new Scroll { Content = content, Ends = ScrollEnds.Free });
    }

    [Fact]
    public void The_back_key_counts_for_one_frame_and_for_one_user()
    {
        int heard = 0;
        stage.Pointer.Back += () => heard++;
        stage.PressBack();
        Assert.True(stage.Pointer.BackPressed);
        stage.Pointer.UseBack();
        Assert.False(stage.Pointer.BackPressed);
        stage.PressBack();
        stage.Step(0.01f);
        Assert.False(stage.Pointer.BackPressed);
        Assert.Equal(2, heard);
    }
}
