using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>A hero leaves the team: shall everything that was spent on him come back first?</summary>
public sealed partial class RoleSellConfirmPanel : UIPanel
{
    /// <summary>What the window needs besides the question.</summary>
    const float Margin = 732;

    public IButton okBtn = null!;
    public IButton cancelBtn = null!;
    public IButton bgClose = null!;
    public IButton closeBtn = null!;
    public Label okText = null!;
    public Label cancelText = null!;
    public Label guideText = null!;
    public Label titleText = null!;
    public HeroCard roleItem = null!;

    /// <summary>Coins, dust and stones that a reset brings back.</summary>
    public Label[] refund = [];

    Action? sellCall;
    Action? sellCall2;
    string roleid = "";

    public override void Show(object?[] args)
    {
        (sellCall, sellCall2, roleid) = ((Action?)args[0], (Action?)args[1], (string)args[2]!);
        base.Show(args);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Role_btn_lowerarray2");
        guideText.Text = I18n.GetText("Role_text_reborntips");
        okText.Text = I18n.GetText("Role_btn_rebornlower");
        cancelText.Text = I18n.GetText("Role_btn_straightlower");
        TweenTarget!.FitTo(guideText, Margin);
        ShowHero();
    }

    /// <summary>Numbers are written as the language does it, too.</summary>
    void ShowHero()
    {
        var assets = ThisScope.Need<AssetsManager>();
        var heroes = ThisScope.Need<RoleDataManager>();
        var hero = heroes.GetRoleData(roleid);
        roleItem.Show(assets.RoleDataPair[roleid], assets);
        roleItem.Level.Text = Written.Level(hero.Level);
        roleItem.Stars.Show(hero.StarLevel);
        roleItem.Power.Text = $"{new BigNum(heroes.RoleScore(roleid), 0)}";
        var back = heroes.GetRefund(roleid);
        long[] sums = [back.Coins, back.Dust, back.Stones];
        for (int i = 0; i < refund.Length; i++)
            refund[i].Text = $"{new BigNum(sums[i], 0)}";
    }

    protected override void OnStart()
    {
        okBtn.onClick.AddListener(() => CloseWith(sellCall));
        cancelBtn.onClick.AddListener(() => CloseWith(sellCall2));
        CloseOn(closeBtn, bgClose);
    }

    protected override void Close() => Executor.Hide(true, false);

    /// <summary>Once, however fast the presses come.</summary>
    void CloseWith(Action? answer)
    {
        sellCall = sellCall2 = null;
        answer?.Invoke();
        Close();
    }
}
