using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A hero who has been there tells the rules of a dungeon, or what its last run brought.</summary>
public sealed partial class DuplisatesTipsPanel : UIPanel
{
    public IButton button = null!;
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label butText = null!;
    public Label titleText = null!;
    public Label guideText = null!;

    /// <summary>The last haul, in the place of the rules.</summary>
    public Node previewed = null!;
    public Label previewedText = null!;
    public Label numberText = null!;
    public Image awardIcon = null!;

    public UIRole teller = null!;

    DuplicatesTypeInfo? data;
    string text = "";
    bool openGuide;

    public override void Show(object?[] args)
    {
        data = args[1] as DuplicatesTypeInfo;
        text = args[1] as string ?? "";
        openGuide = (int)args[0]! != DuplisatesTipsExecutor.Haul || data?.type == DuplicatesType.Climb;
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        teller.ShowLeader();
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Main_title_tips");
        butText.Text = I18n.GetText("Main_btn_ok");
        guideText.Text = data == null ? text : I18n.GetText(data.introduce);
        guideText.Node.Active = openGuide;
        previewed.Active = !openGuide;
        if (!openGuide && data != null)
            ShowHaul(data);
        TweenTarget!.FitTo(guideText, Margin);
    }

    protected override void OnStart() => CloseOn(button, closeBtn, bgClose);

    void ShowHaul(DuplicatesTypeInfo dungeon)
    {
        previewedText.Text = I18n.GetText("Dungeon_des_obtain");
        numberText.Text = dungeon.Result;
        awardIcon.Sprite = Kit.Sprite(dungeon.type switch
        {
            DuplicatesType.Gold => "icon/coin",
            DuplicatesType.Diamond => "icon/diamond",
            DuplicatesType.Intensify => "icon/stone",
            _ => "icon/abyss",
        });
    }
}
