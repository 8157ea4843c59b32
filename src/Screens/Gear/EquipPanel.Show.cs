using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

// What is seen of the team and of the chosen hero's gear.
partial class EquipPanel
{
    void ShowAll()
    {
        isOld = false;
        for (int i = 0; i < heroes.Length; i++)
            ShowTab(i, Seats[i]);
        bool hasHero = chosen != Nobody;
        foreach (var row in rows)
            row.Node.Active = hasHero;
        allUpBtn.Node.Active = resetBtn.Node.Active = hasHero;
        if (!hasHero)
            return;
        var plan = roleDataManager.GetEquipPlan(curRoleID);
        for (int i = 0; i < rows.Length; i++)
            ShowRow(i, plan);
        allUpBtn.Show(plan);
        resetBtn.Paint(EquipSlots.Worn.Any(slot => plan.Level(slot) > 1) ? ButtonColour.Blue : ButtonColour.Grey);
    }

    void ShowTab(int seat, string id)
    {
        var tab = heroes[seat];
        bool isTaken = id != SceneManager.NullRoleID;
        tab.Node.Active = isTaken;
        if (!isTaken)
            return;
        var hero = assetsManager.RoleDataPair[id];
        tab.Choose(seat == chosen);
        tab.Text.Text = I18n.GetText(hero.NameID);
        tab.Mark.Active = seat != chosen
            && roleDataManager.PackMarkWithRole.GetValueOrDefault(id)?.EquipRedMark.ContainsValue(true) == true;
        var frame = assetsManager.AllRoleQualityForFragmentPair[hero.hero_quality];
        faces[seat].Show(frame, assetsManager.GetRoleSprite($"face {id}"), "");
    }

    void ShowRow(int index, EquipPlan plan)
    {
        var slot = EquipSlots.Worn[index];
        var attribute = EquipSlots.AttributeOf(slot);
        int gain = roleDataManager.GetMainValue(curRoleID, attribute);
        if (PieceIn(slot) is { } piece)
            rows[index].Show(piece, assetsManager, attribute, gain);
        rows[index].ShowLevel(plan, slot);
    }
}
