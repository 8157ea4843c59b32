using Host;

namespace Marrowfel.UI;

partial class HPSlider
{
    const float Width = 92;
    const float Height = 12;
    const float DrainPerSecond = 0.6f;

    static readonly Sprite[] sps = [Kit.Sprite("bar/green"), Kit.Sprite("bar/blue"), Kit.Sprite("bar/red")];

    public static Node Template()
    {
        var node = new Node("hp") { SizeDelta = new(Width, Height) };
        var bar = DrainingBar.In(node, 0, 0, Width, Height, "green", DrainPerSecond, "stage/way");
        return node.Add(new HPSlider { Bar = bar }).Node;
    }
}
