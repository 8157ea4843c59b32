using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>All that a hero can do.</summary>
public sealed partial class RoleInfoPanel : UIPanel
{
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label titleText = null!;

    // From attack to attack speed.
    public Label[] names = [];
    public Label[] values = [];

    string roleID = "";

    public override void Show(object?[] args)
    {
        roleID = (string)args[0]!;
        base.Show(args);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Role_title_property");
        var stats = ThisScope.Need<RoleDataManager>().GetStats(roleID);
        (string Name, string Value)[] rows =
        [
            ("Role_des_attack", $"{HeroStats.Shown(stats.Attack)}"),
            ("Role_des_defense", $"{HeroStats.Shown(stats.Defence)}"),
            ("Role_des_hp", $"{HeroStats.Shown(stats.Health)}"),
            ("Pack_des_critical", AttributeText.Share(stats.CritChance)),
            ("Pack_des_criticaldamage", AttributeText.Share(stats.CritDamage)),
            ("Role_des_hitrate", AttributeText.Share(stats.Accuracy)),
            ("Role_des_miss", AttributeText.Share(stats.Dodge)),
            ("Role_des_reduction", AttributeText.Share(stats.Toughness)),
            ("Role_des_speed", AttributeText.Share(stats.AttackSpeed)),
        ];
        for (int i = 0; i < rows.Length; i++)
            (names[i].Text, values[i].Text) = (I18n.GetText(rows[i].Name), rows[i].Value);
    }

    protected override void OnStart() => CloseOn(closeBtn, bgClose);

    protected override void Close() => Executor.Hide(true, false);
}
