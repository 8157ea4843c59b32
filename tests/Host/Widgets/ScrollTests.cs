using System.Numerics;
using Host;

namespace Tests.Host;

/// <summary>A list of 1000 units in an opening of 400.</summary>
public sealed class ScrollTests
{
    readonly Stage stage = new();
    readonly Node opening;
    readonly Scroll scroll;

    public ScrollTests()
    {
        stage.Failed += (e, _) => throw e;
        opening = new Node("list") { Size = new(300, 400) }.Under(stage.Canvas(2));
        opening.Add<Veil>();
        var content = new Node("content") { AnchorMin = new(0, 1), AnchorMax = new(1, 1), Pivot = new(0.5f, 1) };
        content.Under(opening).SizeDelta = new(0, 1000);
        scroll = opening.Add(new Scroll { Content = content });
    }

    float Y => scroll.Content.Anchored.Y;

    [Fact]
    public void A_drag_moves_the_content_and_it_glides_on()
    {
        stage.Drag(opening, new(0, 150));
        float released = Y;
        Assert.InRange(released, 130, 150);
        stage.Play(0.2f);
        Assert.True(Y > released + 30, $"{released} then {Y}");
        float touched = Y;
        stage.Click(opening);
        stage.Play(0.2f);
        Assert.Equal(touched, Y);
    }

    [Theory]
    [InlineData(ScrollEnds.Elastic, -1, 0)]
    [InlineData(ScrollEnds.Clamped, 0, 0)]
    [InlineData(ScrollEnds.Free, -1, -1)]
    public void Beyond_its_end_the_content_does_what_its_ends_say(ScrollEnds ends, int whileHeld, int afterwards)
    {
        scroll.Ends = ends;
        scroll.Inertia = false;
        float least = 0;
        scroll.Moved += () => least = Math.Min(least, Y);
        stage.Drag(opening, new(0, -150));
        stage.Play(1);
        Assert.Equal((whileHeld, afterwards), (MathF.Sign(MathF.Round(least)), MathF.Sign(MathF.Round(Y))));
    }

    [Fact]
    public void A_wild_fling_and_a_wheel_end_at_the_last_row()
    {
        scroll.Velocity = new(0, 20000);
        stage.Play(3);
        Assert.Equal(600, Y, 0.1);
        scroll.Normalised = new(0, 1);
        scroll.Roll(new(0, 100));
        stage.Play(1);
        Assert.Equal(100, Y, 0.1);
        scroll.Roll(new(0, 5000));
        stage.Play(1);
        Assert.Equal(600, Y, 0.1);
    }

    [Fact]
    public void Listeners_hear_of_every_movement_at_once()
    {
        var heard = new List<float>();
        scroll.Moved += () => heard.Add(Y);
        scroll.Content.Anchored = new(0, 70);
        Assert.Equal([70], heard);
        scroll.Normalised = new(0, 0.5f);
        Assert.Equal([70, 300], heard);
        Tweens.Sequence().Append(scroll.Content.MoveTo(scroll.Content.Position + new Vector3(0, 100, 0), 0.1f));
        stage.Play(0.2f);
        Assert.True(heard.Count > 5);
        Assert.Equal(400, heard[^1], 0.1);
    }

    [Fact]
    public void A_short_content_rests_at_its_pivot_and_counts_as_the_start()
    {
        scroll.Content.SizeDelta = new(0, 100);
        scroll.Content.Anchored = new(0, 50);
        Assert.Equal(new Vector2(0, 1), scroll.Normalised);
        stage.Play(1);
        Assert.Equal(0, Y, 0.1);
    }

    [Fact]
    public void A_row_in_an_opening_of_its_own_goes_sideways()
    {
        var list = new Node { Size = new(300, 100) }.Under(stage.Canvas(3));
        list.Add<Veil>();
        var inner = new Node("ViewPort") { AnchorMax = Vector2.One, AnchorMin = Vector2.Zero }.Under(list);
        var row = new Node("Content") { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1) }.Under(inner);
        row.Size = new(1300, 100);
        var sideways = list.Add(new Scroll { Content = row, Horizontal = true, Vertical = false, Inertia = false });
        stage.Drag(list, new(-110, 80));
        Assert.Equal(0, row.Anchored.Y);
        Assert.InRange(row.Anchored.X, -110, -90);
        sideways.Normalised = new(0.5f, 0);
        Assert.Equal(new Vector2(-500, 0), row.Anchored);
    }
}
