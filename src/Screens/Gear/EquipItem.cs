using System.Numerics;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A piece of gear in a long list, with marks that say what could be done with it.</summary>
public sealed class EquipItem : Component, IItemEntity
{
    public required ItemCell Cell { get; init; }
    public required IButton button { get; init; }

    /// <summary>Better than what is worn there.</summary>
    public required Node upMark { get; init; }

    /// <summary>Somebody wears it.</summary>
    public required Node usingMark { get; init; }

    /// <summary>How long it can still be had.</summary>
    public required Label timeText { get; init; }

    /// <summary>Told the entry and its piece when it is pressed.</summary>
    public Action<int, EquipDataConfig>? clickCall;

    EquipDataConfig equipData = null!;

    public Node CellRect => Node;
    public ItemData ItemData { get; set; }

    public static Node Template(float size)
    {
        var root = new Node("EquipItem") { Size = new Vector2(size) };
        var cell = root.Cell(0, 0, size);
        return root.Add(new EquipItem
        {
            Cell = cell,
            button = cell.Frame.Pressable(),
            upMark = root.Icon("up", size * 0.32f, size * 0.3f, size * 0.36f).Node,
            usingMark = root.Icon("heroes", -size * 0.32f, size * 0.3f, size * 0.36f).Node,
            timeText = root.Title(0, -size * 0.33f, size * 0.9f, 22),
        }).Node;
    }

    public void InitDisplay(EquipDataConfig piece, AssetsManager assets)
    {
        equipData = piece;
        Cell.Show(assets.AllEquipQualityPair[piece.quality], assets.GetEquipSprite(piece.Icon), "");
    }

    /// <param name="select">It lies open beside the list.</param>
    /// <param name="choose">It is one of those that something will be done with.</param>
    public void ChangeState(bool up, bool @using, bool select, bool choose)
    {
        upMark.Active = up;
        usingMark.Active = @using;
        Cell.Chosen.Active = select;
        Cell.Claimed.Active = choose;
    }

    /// <summary>The two largest units of a time; nothing when it is over.</summary>
    public static string SetDrawTimeText(int seconds) => seconds > 0 ? Written.Duration(seconds) : "";

    /// <param name="datas">The piece, the assets, its seconds, and the four marks.</param>
    public void ItemShow(object[] datas)
    {
        InitDisplay((EquipDataConfig)datas[0], (AssetsManager)datas[1]);
        timeText.Text = SetDrawTimeText((int)datas[2]);
        ChangeState((bool)datas[3], (bool)datas[4], (bool)datas[5], (bool)datas[6]);
    }

    public void ItemHide()
    {
    }

    protected override void Created() =>
        button.onClick.AddListener(() => clickCall?.Invoke(ItemData.Index, equipData));
}
