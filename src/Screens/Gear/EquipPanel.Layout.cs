using Host;

namespace Marrowfel.UI;

partial class EquipPanel
{
    const float TabWidth = 340;
    const float TabStep = 349;
    const float FaceSize = 92;
    const float Width = 1032;
    const float RowStep = 130;

    public static Node Template()
    {
        var root = Kit.Screen<EquipPanel>(out var panel);
        panel.AddBoard("violet");
        var page = panel.AddTabbedPage();
        panel.heroes = [panel.AddTab(0), panel.AddTab(1), panel.AddTab(2)];
        panel.faces = [.. panel.heroes.Select(AddFace)];
        panel.rows = [panel.AddRow(page, 0), panel.AddRow(page, 1), panel.AddRow(page, 2)];
        panel.AddButtons(page);
        panel.eqInfo = EquipInfo.In(root, 60);
        return root;
    }

    Tab AddTab(int seat)
    {
        var tab = board.Tab((seat - 1) * TabStep, TabFoot, TabWidth, 76, lead: FaceSize + 14);
        tab.Text.Tall(64);
        return tab;
    }

    /// <summary>It looks over the edge of its tab.</summary>
    static ItemCell AddFace(Tab tab) => tab.Node.Cell(64, -24, FaceSize).From(0, 1);

    EquipRow AddRow(Node page, int place) => EquipRow.In(page, 0, 286 - place * RowStep, Width);

    void AddButtons(Node page)
    {
        const float Y = -110;
        resetBtn = page.Button(ButtonColour.Blue, -350, Y, 332, 112, out resetBtnTex, "again", 28);
        allUpBtn = RaiseAllButton.In(page, 175, Y, 682, 112, 28);
    }
}
