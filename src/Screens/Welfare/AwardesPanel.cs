using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>
/// The welfare hub: everything that renews with the day, each on a page of its own. A page pays through its manager,
/// which tells the hub; the hub then draws the open page and all marks anew.
/// </summary>
public sealed partial class AwardesPanel : UIPanel
{
    const float SlideWay = 90;
    const float SlideTime = 0.2f;

    public Label titleText = null!;
    public IButton closeBtn = null!;
    public IButton bgClose = null!;

    /// <summary>In the order in which they stand.</summary>
    public WelfareKey[] keys = [];

    WelfareKey? chosen;
    DateTime day;

    static DateTime Today => TimeSystem.GetLoacalTime().Date;

    protected override void OnInit()
    {
        foreach (var key in keys)
        {
            key.Page.OnInit();
            key.Page.OnHide();
        }
    }

    /// <param name="args">The page to open, an <see cref="AwardesPanelType"/>.</param>
    public override void Show(object?[] args)
    {
        ThisScope.Need<StoreManager>().CheckDaily();
        Choose(Array.Find(keys, key => key.Type == (AwardesPanelType)args[0]!) ?? keys[0]);
        base.Show(args);
        ThisScope.Need<AudioManager>().PlayWindow(AudioManager.BGM_shop);
        // What the player owns stays in sight.
        ThisScope.Need<ResourceExecutor>().GetPanel()?.Node.MoveLast();
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        ThisScope.Need<DayWatch>().Look -= LookAtDay;
        ThisScope.Need<DayWatch>().Look += LookAtDay;
    }

    public override void Invoke(int msgID, object?[] args)
    {
        if (Node.Active)
            Refresh();
    }

    protected override void UpdateText()
    {
        foreach (var key in keys)
        {
            key.Text.Text = I18n.GetText(key.Name);
            key.Page.UpdataText();
        }
        Refresh();
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgClose);
        foreach (var key in keys)
            key.Button.onClick.AddListener(() => Turn(key));
    }

    protected override void OnHide()
    {
        base.OnHide();
        ThisScope.Need<AudioManager>().PlayWindow(null);
        ThisScope.Need<DayWatch>().Look -= LookAtDay;
        chosen?.Page.OnHide();
        chosen = null;
        ThisScope.Need<SceneExecutor>().Invoke(SceneExecutor.Msg_RedMarkSign, []);
    }

    void Choose(WelfareKey key)
    {
        if (key == chosen)
            return;
        chosen?.Page.OnHide();
        chosen = key;
        key.Page.OnOpen();
    }

    /// <summary>The new page comes from the side on which its key stands.</summary>
    void Turn(WelfareKey key)
    {
        if (key == chosen)
            return;
        bool isRight = Array.IndexOf(keys, key) > Array.IndexOf(keys, chosen);
        Choose(key);
        Refresh();
        var page = key.Page.Node;
        page.Anchored = new(isRight ? SlideWay : -SlideWay, 0);
        page.Alpha = 0;
        page.AnchorTo(new(0, 0), SlideTime).Ease(Ease.OutSine);
        page.FadeTo(1, SlideTime);
    }

    void Refresh()
    {
        day = Today;
        foreach (var key in keys)
            key.Show(key == chosen);
        if (chosen == null)
            return;
        titleText.Text = I18n.GetText(chosen.Page.Title);
        chosen.Page.Refresh();
    }

    /// <summary>The hub may stay open over midnight.</summary>
    void LookAtDay()
    {
        if (day != Today)
            Refresh();
    }
}
