using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>A hero who has just joined the player, large.</summary>
public sealed partial class GainRolePanel : UIPanel
{
    const float Jump = 0.35f;

    public IButton okBut = null!;
    public IButton bgClose = null!;
    public Label titleText = null!;
    public Label okBtnText = null!;
    public Label nameText = null!;
    public Label zhanliText = null!;
    public Image roleTypeImg = null!;
    public UIRole role = null!;

    string curRoleID = "";
    bool active;

    public override void Show(object?[] args)
    {
        curRoleID = (string)args[0]!;
        active = args.Length > 1 && (bool)args[1]!;
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        var assets = ThisScope.Need<AssetsManager>();
        var heroes = ThisScope.Need<RoleDataManager>();
        heroes.ResetPackMark(curRoleID);
        role.Init(curRoleID, assets);
        role.Unlock(true);
        role.RefreshDisplay();
        role.Node.Scale = new(0.3f);
        role.Node.ScaleTo(1, Jump).Ease(Ease.OutBack);
        roleTypeImg.Sprite = assets.GetRoleSprite(assets.RoleDataPair[curRoleID].ProfessionIcon);
        zhanliText.Text = new BigNum(heroes.RoleScore(curRoleID), 0).ToString();
        ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_goodpop, false, 1);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Main_title_congrats");
        okBtnText.Text = I18n.GetText("Main_btn_ok");
        nameText.Text = I18n.GetText(ThisScope.Need<AssetsManager>().RoleDataPair[curRoleID].NameID);
    }

    protected override void OnStart()
    {
        okBut.onClick.AddListener(Close);
        bgClose.onClick.AddListener(Close);
    }

    protected override void OnHide()
    {
        base.OnHide();
        if (active)
            foreach (var unit in ThisScope.Need<SceneManager>().HeroUnits.Values)
                unit.dynamic = true;
    }
}
