using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>All that a hero can do.</summary>
public sealed partial class RoleInfoPanel : UIPanel
{
    /// <summary>The icon in texts; dust stands for breaks.</summary>
    const int Dust = 6;

    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label titleText = null!;

    // From attack to the number of foes that are hit.
    public Label[] names = [];
    public Label[] values = [];

    /// <summary>The part of them that breaks have taught.</summary>
    public Label[] learnt = [];

    string roleID = "";

    public override void Show(object?[] args)
    {
        roleID = (string)args[0]!;
        base.Show(args);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Role_title_property");
        var heroes = ThisScope.Need<RoleDataManager>();
        var stats = heroes.GetStats(roleID);
        (EEquipAttributeType Type, string Value)[] rows =
        [
            (EEquipAttributeType.Atk, $"{HeroStats.Shown(stats.Attack)}"),
            (EEquipAttributeType.Def, $"{HeroStats.Shown(stats.Defence)}"),
            (EEquipAttributeType.Hp, $"{HeroStats.Shown(stats.Health)}"),
            (EEquipAttributeType.Cirt, AttributeText.Share(stats.CritChance)),
            (EEquipAttributeType.CritDamage, AttributeText.Share(stats.CritDamage)),
            (EEquipAttributeType.Hit, AttributeText.Share(stats.Accuracy)),
            (EEquipAttributeType.Dodge, AttributeText.Share(stats.Dodge)),
            (EEquipAttributeType.DamageReduction, AttributeText.Share(stats.Toughness)),
            (EEquipAttributeType.AtkSpeed, AttributeText.Share(stats.AttackSpeed)),
            (EEquipAttributeType.AtkAdd, $"{stats.Targets}"),
        ];
        for (int i = 0; i < rows.Length; i++)
        {
            (names[i].Text, values[i].Text) = (AttributeText.Name(rows[i].Type), rows[i].Value);
            float gain = Learnt(rows[i].Type);
            learnt[i].Text = gain > 0 ? $"<sprite={Dust}>{AttributeText.Percent(gain)}" : "";
        }

        float Learnt(EEquipAttributeType type) => type switch
        {
            EEquipAttributeType.Atk => heroes.GetRoleData(roleID).TyprForValue(EEquipAttributeType.AtkPercent),
            EEquipAttributeType.AtkAdd => 0,            // the number says it
            _ => heroes.GetRoleData(roleID).TyprForValue(type),
        };
    }

    protected override void OnStart() => CloseOn(closeBtn, bgClose);

    protected override void Close() => Executor.Hide(true, false);
}
