using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>What the hero can do, and the next levels.</summary>
public sealed partial class SubRoleDetailInfoPanel : DetailPage
{
    LevelRise levelRise = null!;

    public required GrowingStat Attack { get; init; }
    public required GrowingStat Defence { get; init; }
    public required GrowingStat Health { get; init; }
    public required GrowingStat Power { get; init; }

    /// <summary>The chance of a crit, and its damage.</summary>
    public required StatTile baoji { get; init; }
    public required StatTile baojishanghai { get; init; }

    /// <summary>Leads to all attributes.</summary>
    public required IButton infoBtn { get; init; }
    public required Label infoText { get; init; }

    public required LevelButton lvUpBtn { get; init; }
    public required Node redMask { get; init; }

    /// <summary>The hero has risen.</summary>
    public event Action? Risen;

    public override EDropItemType Currency => EDropItemType.Dust;

    public override void OnInit()
    {
        base.OnInit();
        levelRise = new LevelRise(ThisScope);
        infoBtn.onClick.AddListener(() => ThisScope.Need<RoleInfoExecutor>().Show(curRoleID));
        lvUpBtn.Node.Add(new HoldRepeat { Step = UpgradeBtnClick });
    }

    public override void UpdataText()
    {
        Attack.Tile.Name.Text = I18n.GetText("Role_des_attack");
        Defence.Tile.Name.Text = I18n.GetText("Role_des_defense");
        Health.Tile.Name.Text = I18n.GetText("Role_des_hp");
        Power.Tile.Name.Text = I18n.GetText("Role_des_power");
        baoji.Name.Text = I18n.GetText("Pack_des_critical");
        baojishanghai.Name.Text = I18n.GetText("Pack_des_criticaldamage");
        infoText.Text = I18n.GetText("Role_title_property");
    }

    protected override void Refresh(bool isOther)
    {
        var stats = RoleDataManager.GetStats(curRoleID);
        Attack.Show(stats.Attack, isOther);
        Defence.Show(stats.Defence, isOther);
        Health.Show(stats.Health, isOther);
        Power.Show(RoleDataManager.RoleScore(curRoleID), isOther);
        baoji.Value.Text = AttributeText.Share(stats.CritChance);
        baojishanghai.Value.Text = AttributeText.Share(stats.CritDamage);
        lvUpBtn.Node.Active = RoleDataManager.IsOwned(curRoleID);
        lvUpBtn.Show(RoleDataManager.GetPath(curRoleID), ProfitManager.CoinProperty.Value);
        redMask.Active = RoleDataManager.PackMarkWithRole.GetValueOrDefault(curRoleID)?.RoleUpLevel == true;
    }

    bool UpgradeBtnClick()
    {
        bool hasRisen = levelRise.RaiseHero(curRoleID);
        if (hasRisen)
            Risen?.Invoke();
        return hasRisen && levelRise.CanGoOn(RoleDataManager.GetPath(curRoleID));
    }
}
