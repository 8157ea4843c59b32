using Brast.UI;
using Host;

namespace Marrowfel.UI;

partial class BatterySelectionPanel
{
    const float Height = 740;

    /// <summary>Its middle, when it stands on the tabs at the foot of the screen.</summary>
    const float RestY = 530;

    /// <summary>The open tab and the marks stand higher than the others.</summary>
    const float TabRoom = 36;

    public static Node Template()
    {
        var root = Kit.Screen<BatterySelectionPanel>(out var panel);
        panel.panelAnimation = panel.quipAnimation = EPanelAnimation.bubble;
        var around = root.Cover("ground");
        around.Add<Veil>();
        panel.bgCloseBtn = around.Add(new IButton { isChangeScale = false, isPublic = false });
        var sheet = root.Box(0, RestY, 0, Height, "sheet");
        (sheet.AnchorMin, sheet.AnchorMax) = (new(0, 0), new(1, 0));
        panel.TweenTarget = sheet;
        sheet.Page(TabRoom / 2, Height - TabRoom);
        panel.tips = sheet.Heading(-162, 318, 700, 36);
        panel.closeBtn = sheet.CloseButton(474, 312);
        panel.pageList = sheet.List(0, 126, 1032, TurretCell.Height, TurretCell.Template,
            gap: 46, lead: 0, direction: e_Direction.Horizontal);
        panel.pageList.m_Mid = true;
        var card = sheet.Card(0, -98, 1032, 166).Node;
        panel.nameText = card.Heading(0, 48, 980, 32, side: Side.Middle);
        panel.skillText = card.Paragraph(0, -26, 960, 88, 25, side: Side.Middle);
        panel.skillText.Up = Side.Middle;
        panel.SelectionBtn = sheet.Button(ButtonColour.Blue, 0, -268, 440, 120, out panel.BtnText, size: 40);
        return root;
    }
}
