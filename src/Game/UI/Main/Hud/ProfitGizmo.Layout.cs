using Art;
using Host;

namespace Marrowfel.UI;

partial class ProfitGizmo
{
    const float Size = 76;

    public static Node Template()
    {
        var node = new Node("ProfitGizmo") { SizeDelta = new(Size, Size) };
        var icon = node.Icon("coin", 0, 0, Size);
        return node.Add(new ProfitGizmo
        {
            img = icon,
            skeleton = node.Effect(MakeWoodenBox, 0, 0, 0.6f),
            skeleton1 = node.Effect(MakeGoldenBox, 0, 0, 0.6f),
        }).Node;
    }

    static Figure MakeWoodenBox() => BoxEffects.MakeDrop();

    static Figure MakeGoldenBox() => BoxEffects.MakeDrop("gold box");
}
