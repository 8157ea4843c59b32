using OrvaneSDK.Internationalization;
using Utility;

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
        ShowAllUp(plan);
        resetBtn.Paint(slots.Any(slot => plan.Level(slot) > 1) ? ButtonColour.Blue : ButtonColour.Grey);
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
        var slot = slots[index];
        int gain = roleDataManager.GetMainValue(curRoleID, attributes[index]);
        if (PieceIn(slot) is { } piece)
            rows[index].Show(piece, assetsManager, attributes[index], gain);
        rows[index].ShowLevel(plan, slot);
    }

    /// <summary>The price of what a press brings; without any, that of the cheapest next level.</summary>
    void ShowAllUp(EquipPlan plan)
    {
        bool isTop = slots.All(plan.IsTop);
        bool isHeld = slots.All(slot => plan.IsTop(slot) || plan.IsCapped(slot));
        allUpBtn.interactable = !isTop;
        allUpCurrency.Node.Active = !isHeld;
        if (isHeld)
        {
            allUpPrice.Text = I18n.GetText(isTop ? "Role_btn_full" : "Role_btn_turretfirst");
            allUpMark.Active = false;
            allUpBtn.Paint(ButtonColour.Grey);
            return;
        }
        var offers = plan.OfferAll();
        var paid = offers.Values.Where(offer => offer.Levels > 0).Select(offer => offer.Price.ToDouble()).ToArray();
        bool isAny = paid.Length > 0;
        var next = offers.Where(offer => !plan.IsTop(offer.Key)).Select(offer => offer.Value.Price.ToDouble());
        double price = isAny ? paid.Sum() : next.Min();
        allUpPrice.Text = new BigNum(price, 0).ToString();
        allUpMark.Active = isAny;
        allUpBtn.Paint(isAny ? ButtonColour.Green : ButtonColour.Grey);
    }
}
