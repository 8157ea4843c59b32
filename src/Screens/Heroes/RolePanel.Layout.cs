using Host;

namespace Marrowfel.UI;

partial class RolePanel
{
    const float TabWidth = 254;
    const float TabStep = 262;

    public static Node Template()
    {
        var root = Kit.Screen<RolePanel>(out var panel);
        panel.AddBoard("violet");
        var page = panel.AddTabbedPage();
        panel.RoleInfoBut = panel.AddTab(0, "heroes");
        panel.BagBtn = panel.AddTab(1, "bag");
        panel.InfoBtn = panel.AddTab(2, "album");
        panel.BattleBtn = panel.AddTab(3, "attack");
        panel.SubRolePanle = SubRolePanle.In(page);
        panel.SubRoleBagPanle = SubRoleBagPanle.In(page);
        panel.SubRoleSealPanle = SubRoleSealPanle.In(page);
        panel.SubRoleInfoPanle = SubRoleInfoPanle.In(root, page, BoardHeight);
        return root;
    }

    Tab AddTab(int place, string icon) => board.Tab((place - 1.5f) * TabStep, TabFoot, TabWidth, 76, icon);
}
