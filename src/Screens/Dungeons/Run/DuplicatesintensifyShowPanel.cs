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
    const float RowStep = RowHeight + 12;
    const int MostRows = 6;

    /// <summary>What the window needs besides its rows.</summary>
    const float Margin = 264;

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
        panel.pageList = window.List(0, -72 - MostRows * RowStep / 2, RowWidth, MostRows * RowStep, Row).From(0.5f, 1);
        panel.okBtn = window.Button(ButtonColour.Green, 0, 96, 320, 110, out panel.okText).From(0.5f, 0);
        return root;
    }

    protected override void OnInit() => pageList.onItemUpdateAction = OnPageListUpdate;

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        int count = ThisScope.Need<DungeonManager>().intensifyList.Count;
        pageList.Data(count);
        TweenTarget!.Size = TweenTarget!.Size with { Y = Math.Clamp(count, 1, MostRows) * RowStep + Margin };
    }

    protected override void UpdateText()
    {
        title.Text = I18n.GetText("Dungeon_text_buff");
        okText.Text = I18n.GetText("Main_btn_ok");
    }

    protected override void OnStart() => CloseOn(okBtn, closeBtn, bgClose);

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
            Name = card.Heading(-105, 0, 330, 28).Tall(RowHeight - 18),
            Effect = card.Heading(210, 0, 300, 28, side: Side.End).Tall(RowHeight - 18),
        }).Node;
    }
}
