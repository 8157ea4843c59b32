using Host;

namespace Marrowfel.UI;

partial class PacksackPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<PacksackPanel>(out var panel);
        var window = root.Window(860, 860, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.pieces = [.. EquipSlots.Worn.Select((_, i) => EquipView.In(window, (i - 1) * 228, 228, 196))];
        panel.nameText = window.Heading(0, 78, 740, 36, side: Side.Middle);
        panel.attribute = EquipAttrs.In(window, 0, -6, 740);
        panel.stoneText = window.Capsule("stone", 0, -112, 280, 72, out _);
        panel.lvUpBtn = LevelButton.In(window, 0, -272, 560, 148, "stone", "stone", 40);
        return root;
    }
}
