using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>The blessings that the team has collected in this run.</summary>
public sealed class DuplicatesintensifyShowPanel : UIPanel
{
    const float RowWidth = 760;
    const float RowHeight = 88;

    public IButton okBtn = null!;
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label title = null!;
    public Label okText = null!;
    public IPageList pageList = null!;

    public static Node Template()
    {
        var root = Kit.Popup<DuplicatesintensifyShowPanel>(out var panel);
        var window = root.Window(860, 900, out panel.title, out panel.closeBtn, out panel.bgClose, "violet");
        panel.TweenTarget = window;
        panel.pageList = window.List(0, 40, RowWidth, 620, Row);
        panel.okBtn = window.Button(ButtonColour.Green, 0, -360, 320, 110, out panel.okText);
        return root;
    }

    public override void Init(ILifeScope scope, UIExecutor executor, UISystem uiSystem, Action<EPanelAction> action)
    {
        base.Init(scope, executor, uiSystem, action);
        pageList.onItemUpdateAction = OnPageListUpdate;
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        pageList.Data(ThisScope.Need<DungeonManager>().intensifyList.Count);
    }

    protected override void UpdateText()
    {
        title.Text = I18n.GetText("Dungeon_text_buff");
        okText.Text = I18n.GetText("Main_btn_ok");
    }

    protected override void OnStart()
    {
        okBtn.onClick.AddListener(Close);
        closeBtn.onClick.AddListener(Close);
        bgClose.onClick.AddListener(Close);
    }

    void OnPageListUpdate(int index, Node cell)
    {
        var buff = ThisScope.Need<DungeonManager>().intensifyList[index];
        cell.Need<BlessingRow>().Show(buff);
    }

    static Node Row()
    {
        var row = new Node("blessing") { Size = new(RowWidth, RowHeight) };
        var card = row.Card(0, 0, RowWidth, RowHeight).Node;
        return row.Add(new BlessingRow
        {
            Icon = card.Icon("blessing 1", -330, 0, 76),
            Name = card.Heading(-90, 0, 360, 28),
            Effect = card.Heading(220, 0, 280, 28, side: Side.End),
        }).Node;
    }
}
