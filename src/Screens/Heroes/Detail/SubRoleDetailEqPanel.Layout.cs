using Host;

namespace Marrowfel.UI;

partial class SubRoleDetailEqPanel
{
    const float ColumnStep = 350;

    /// <param name="above">Where the hero stands; what is told about a piece covers that.</param>
    public static SubRoleDetailEqPanel In(Node page, Node above)
    {
        const float ButtonsY = -470;
        var place = page.Box(0, 0, 0, 0, "gear");
        return place.Add(new SubRoleDetailEqPanel
        {
            Slots = [.. EquipPlan.Pieces.Select((_, i) => GearSlot.In(place, (i - 1) * ColumnStep, -176))],
            resetBtn = place.Button(ButtonColour.Violet, -366, ButtonsY, 300, 116, out var reset, size: 32),
            resetText = reset,
            allUpBtn = RaiseAllButton.In(place, 162, ButtonsY, 708, 160, 46),
            upBtn = LevelButton.In(place, 0, ButtonsY, 640, 160, "stone", "stone", 46),
            eqInfo = EquipInfo.In(above, 0),
        });
    }
}
