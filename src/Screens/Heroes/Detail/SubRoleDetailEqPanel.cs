using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>The hero's gear: all three pieces rise together, or the chosen one alone.</summary>
public sealed partial class SubRoleDetailEqPanel : DetailPage
{
    EquipRise equipRise = null!;
    EEquipType? chosen;

    public required GearSlot[] Slots { get; init; }
    public required IButton resetBtn { get; init; }
    public required Label resetText { get; init; }
    public required RaiseAllButton allUpBtn { get; init; }

    /// <summary>Raises the chosen piece.</summary>
    public required LevelButton upBtn { get; init; }
    public required EquipInfo eqInfo { get; init; }

    public override EDropItemType Currency => EDropItemType.Stone;

    public override void OnInit()
    {
        base.OnInit();
        equipRise = new EquipRise(ThisScope);
        foreach (var slot in EquipPlan.Pieces)
            Slots[(int)slot].Button.onClick.AddListener(() => Choose(slot == chosen ? null : slot));
        resetBtn.onClick.AddListener(() => equipRise.AskReset(curRoleID));
        allUpBtn.Node.Add(new HoldRepeat { Step = RaiseAll });
        upBtn.Node.Add(new HoldRepeat { Step = UpBtnClick });
        eqInfo.Ground.onClick.AddListener(CloseInfoTrs);
        eqInfo.CloseButton.onClick.AddListener(CloseInfoTrs);
    }

    public override void OnHide()
    {
        CloseInfoTrs();
        base.OnHide();
    }

    public override void UpdataText() => resetText.Text = I18n.GetText("Equip_btn_reset");

    public override bool Escape()
    {
        bool isOpen = chosen != null;
        CloseInfoTrs();
        return isOpen;
    }

    protected override void Refresh(bool isOther)
    {
        if (isOther)
            chosen = null;
        var hero = RoleDataManager.GetRoleData(curRoleID);
        var plan = RoleDataManager.GetEquipPlan(curRoleID);
        foreach (var part in EquipPlan.Pieces)
            if (RoleDataManager.Equip(part, hero.characterType, plan.Level(part)) is { } piece)
                Slots[(int)part].Show(piece, plan.Level(part), part == chosen, AssetsManager);
        bool isOwned = RoleDataManager.IsOwned(curRoleID);
        allUpBtn.Node.Active = resetBtn.Node.Active = isOwned && chosen == null;
        upBtn.Node.Active = isOwned && chosen != null;
        allUpBtn.Show(plan);
        resetBtn.Paint(EquipPlan.Pieces.Any(part => plan.Level(part) > 1) ? ButtonColour.Violet : ButtonColour.Grey);
        if (chosen is not { } slot)
        {
            eqInfo.Close();
            return;
        }
        upBtn.Show(plan, slot);
        eqInfo.Show(hero, slot, RoleDataManager, AssetsManager);
    }

    void Choose(EEquipType? slot)
    {
        chosen = slot;
        Refresh(isOther: false);
    }

    void CloseInfoTrs()
    {
        if (chosen != null)
            Choose(null);
    }

    bool RaiseAll() =>
        Show(equipRise.RaiseAll(curRoleID), Slots) && equipRise.CanGoOn(curRoleID, EquipPlan.Pieces);

    bool UpBtnClick() =>
        chosen is { } slot && Show(equipRise.Raise(curRoleID, slot), Slots[(int)slot])
        && equipRise.CanGoOn(curRoleID, slot);

    bool Show(bool hasRisen, params GearSlot[] risen)
    {
        Refresh(isOther: false);
        foreach (var slot in risen)
            if (hasRisen)
                slot.Cell.Icon.Node.Pulse();
        return hasRisen;
    }
}
