using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A hero has a new star: what he could do before, and what he can do now.</summary>
public sealed partial class UpStarOKPanel : UIPanel
{
    const float Counting = 0.6f;

    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public IButton okBtn = null!;
    public Label titleText = null!;
    public Label guideText = null!;
    public Label okText = null!;
    public ItemCell face = null!;
    public StarRow stars = null!;

    /// <summary>Attack, defence and health.</summary>
    public ChangeRow[] rows = [];

    RollingNumber[] counts = [];
    string curRoleID = "";
    HeroStats before;

    protected override void OnInit()
    {
        counts = [.. rows.Select(row => row.New.Node.Add(new RollingNumber { Text = row.New, Length = Counting }))];
    }

    public override void Show(object?[] args)
    {
        (curRoleID, before) = ((string)args[0]!, (HeroStats)args[1]!);
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        var assets = ThisScope.Need<AssetsManager>();
        var heroes = ThisScope.Need<RoleDataManager>();
        var frame = assets.AllRoleQualityForFragmentPair[assets.RoleDataPair[curRoleID].hero_quality];
        face.Show(frame, assets.GetRoleSprite($"face {curRoleID}"), "");
        int reached = heroes.GetRoleData(curRoleID).StarLevel;
        stars.Show(reached);
        stars.Drop(reached);
        ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_goodpop);
        var now = heroes.GetStats(curRoleID);
        Count(0, before.Attack, now.Attack);
        Count(1, before.Defence, now.Defence);
        Count(2, before.Health, now.Health);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Role_title_congratulations");
        guideText.Text = I18n.GetText("Role_title_ascensionsuccess");
        okText.Text = I18n.GetText("Main_btn_ok");
        string[] names = ["Role_des_attack", "Role_des_defense", "Role_des_hp"];
        for (int i = 0; i < names.Length; i++)
            rows[i].Name.Text = I18n.GetText(names[i]);
    }

    protected override void OnStart() => CloseOn(okBtn, closeBtn, bgClose);

    void Count(int row, double old, double gained)
    {
        var start = HeroStats.Shown(old);
        rows[row].Old.Say(() => $"{start}");
        counts[row].Show(start);
        counts[row].RollTo(HeroStats.Shown(gained));
    }
}
