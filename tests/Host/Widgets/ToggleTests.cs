using Host;

namespace Tests.Host;

public sealed class ToggleTests
{
    [Fact]
    public void A_tap_chooses_one_of_a_group()
    {
        var stage = new Stage();
        var group = stage.Canvas(0).Add<ToggleGroup>();
        var toggles = new Toggle[3];
        for (int i = 0; i < toggles.Length; i++)
        {
            var node = new Node { Size = new(50), Anchored = new(i * 60, 0) }.Under(stage.Canvas(0));
            node.Add<Veil>();
            toggles[i] = node.Add(new Toggle { Group = group, Mark = node.Child("mark") });
        }
        var heard = new List<string>();
        toggles[0].Changed += isOn => heard.Add($"first {isOn}");
        foreach (int tapped in new[] { 0, 0, 2 })
            stage.Click(toggles[tapped].Node);
        Assert.Equal([false, false, true], toggles.Select(toggle => toggle.IsOn && toggle.Mark!.Active));
        Assert.Same(toggles[2], group.Chosen);
        Assert.Equal(["first True", "first False"], heard);
    }
}
