using Host;

namespace Tests.Host;

public sealed class SliderTests
{
    [Theory]
    [InlineData(0.25f, 0.25f)]
    [InlineData(7, 1)]
    [InlineData(-1, 0)]
    [InlineData(float.PositiveInfinity, 1)]
    [InlineData(float.NaN, 0)]
    public void Any_number_gives_a_bar(float value, float shown)
    {
        var slider = new Node().Add(new Slider { Fill = new Node().Add<Image>() });
        slider.Value = value;
        Assert.Equal((shown, shown), (slider.Value, slider.Fill!.Fill));
    }

    [Fact]
    public void Only_a_slider_with_a_listener_can_be_dragged()
    {
        var stage = new Stage();
        var node = new Node { Size = new(200, 50) }.Under(stage.Canvas(0));
        node.Add<Veil>();
        var slider = node.Add(new Slider());
        stage.Drag(node, new(50, 0));
        Assert.Equal(0, slider.Value);
        slider.Dragged += _ => { };
        stage.Drag(node, new(50, 0));
        Assert.Equal(0.75f, slider.Value, 0.01f);
    }
}
