using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Asks whether fragments shall become a hero's next star, and shows what it brings.</summary>
public sealed partial class UpStarPanel : UIPanel
{
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public IButton upBut = null!;
    public IButton noUpBut = null!;
    public Label titleText = null!;
    public Label upButText = null!;
    public Label noUpButText = null!;
    public StarStep stars = null!;

    /// <summary>Attack, defence and health.</summary>
    public ChangeRow[] rows = [];

    public ItemCell icon = null!;
    public Image Slider = null!;
    public Label valueText = null!;

    string curRoleID = "";

    RoleDataManager Heroes => ThisScope.Need<RoleDataManager>();

    public override void Show(object?[] args)
    {
        curRoleID = (string)args[0]!;
        base.Show(args);
    }

    public override void Invoke(int msgID, object?[] args)
    {
        if (msgID == UpStarExecutor.Msg_Close && Node.Active)
            Close();
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Role_text_ascension");
        upButText.Text = I18n.GetText("Role_btn_yes");
        noUpButText.Text = I18n.GetText("Role_btn_no");
        stars.Show(Heroes.GetRoleData(curRoleID).StarLevel, Heroes.HasAllStars(curRoleID));
        ShowStats(Heroes.GetStats(curRoleID), Heroes.GetStatsWithNextStar(curRoleID));
        ShowFragments();
    }

    protected override void OnStart()
    {
        upBut.onClick.AddListener(GainOrIntensify);
        CloseOn(noUpBut, closeBtn, bgClose);
    }

    void ShowStats(HeroStats now, HeroStats next)
    {
        (string Name, double Now, double Next)[] changes =
        [
            ("Role_des_attack", now.Attack, next.Attack), ("Role_des_defense", now.Defence, next.Defence),
            ("Role_des_hp", now.Health, next.Health),
        ];
        foreach (var (row, change) in rows.Zip(changes))
            row.Show(I18n.GetText(change.Name), $"{HeroStats.Shown(change.Now)}", $"{HeroStats.Shown(change.Next)}");
    }

    void ShowFragments()
    {
        var assets = ThisScope.Need<AssetsManager>();
        var hero = assets.RoleDataPair[curRoleID];
        int fragments = Heroes.GetRoleData(curRoleID).fragment;
        int needed = Heroes.FragmentsNeeded(curRoleID);
        icon.Show(assets.AllRoleQualityForFragmentPair[hero.hero_quality], assets.GetItemSprite(hero.Pieces_id), "");
        valueText.Text = $"{fragments}/{needed}";
        Slider.Fill = Math.Min(1, fragments / (float)Math.Max(1, needed));
        upBut.Paint(Heroes.HasFragments(curRoleID) ? ButtonColour.Green : ButtonColour.Grey);
    }

    /// <summary>Too few fragments: the same press leads to more.</summary>
    void GainOrIntensify()
    {
        var before = Heroes.GetStats(curRoleID);
        if (!Heroes.AddStar(curRoleID))
        {
            ThisScope.Need<RoleTipsExecutor>().Show(curRoleID);
            return;
        }
        Close();
        ThisScope.Need<UpStarOKExecutor>().Show(curRoleID, before);
    }
}
