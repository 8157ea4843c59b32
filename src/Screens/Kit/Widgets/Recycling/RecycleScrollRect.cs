using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// A row, a column or a centred grid of cells that know themselves how to show an entry. Only those that are seen
/// exist; the others wait in a pool, which several lists may share.
/// </summary>
public sealed class RecycleScrollRect : ScrollRectPro
{
    static readonly Vector2 TopLeft = new(0, 1);

    readonly Dictionary<int, IItemEntity> entityPair = [];
    ItemManager manager = null!;
    ItemCellPool? cellPool;
    LayoutData layout;
    int columns;
    Vector2 firstPos;
    IndexRange live = IndexRange.Empty;
    Tween? scrollTween;

    /// <summary>The live cells by entry.</summary>
    public IReadOnlyDictionary<int, IItemEntity> EntityPair => entityPair;

    int Axis => Horizontal ? 0 : 1;

    Vector2 Pitch => layout.cellSize + layout.spacing;

    /// <summary>Takes an owner, and lays the cells out if anything about the layout is new.</summary>
    /// <param name="preloadPool">Cells that others may use too; only the first call counts.</param>
    public void Init(ItemManager manager, LayoutData layoutData, ItemCellPool? preloadPool = null)
    {
        this.manager = manager;
        cellPool ??= preloadPool ?? new ItemCellPool(manager.CellTemplate, MakeHolder());
        if (layoutData == layout)
            return;
        OnHide();
        layout = layoutData;
        Horizontal = layout.layout == ItemLayout.Horizontal;
        Vertical = !Horizontal;
        LayOut();
        RefreshView();
    }

    /// <summary>Brings an entry to the middle, at once or smoothly.</summary>
    /// <param name="borderLimit">Not beyond the ends of the list.</param>
    public void FocusItem(
        int index, bool animation = false, float duration = 0.5f, float delay = 0, Func<float, float>? ease = null,
        Action? completedCall = null, bool borderLimit = true)
    {
        if (index >= layout.count)
            return;
        StopTween();
        var opening = Content.Parent!.Size;
        var way = opening / 2 * new Vector2(1, -1) - ItemAt(index).Pos;
        if (borderLimit)
        {
            var hidden = Content.Size - opening;
            way = new Vector2(Math.Clamp(way.X, -hidden.X, 0), Math.Clamp(way.Y, 0, hidden.Y));
        }
        var goal = Content.Anchored;
        goal[Axis] = way[Axis];
        Stop();
        if (animation)
        {
            scrollTween = Content.AnchorTo(goal, duration).Ease(ease ?? Ease.Linear).Delay(delay);
            if (completedCall != null)
                scrollTween.Then(completedCall);
            return;
        }
        Content.Anchored = goal;
        RefreshView();
        completedCall?.Invoke();
    }

    /// <summary>Shows the entries that came into sight and hides those that left it.</summary>
    public void RefreshView()
    {
        var before = live;
        live = Seen();
        for (int i = before.First; i <= before.Last; i++)
            if (!live.Has(i))
                Hide(i);
        for (int i = live.First; i <= live.Last; i++)
            if (!entityPair.ContainsKey(i))
                Show(i);
    }

    /// <summary>Gives all cells back to the pool.</summary>
    public void OnHide()
    {
        for (int i = live.First; i <= live.Last; i++)
            Hide(i);
        live = IndexRange.Empty;
    }

    /// <summary>Ends a movement to an entry where it is.</summary>
    public void StopTween()
    {
        scrollTween?.Kill();
        scrollTween = null;
    }

    public void PauseTween(bool value) => SetSpeed(value ? 0 : 1);

    /// <summary>Of the movement to an entry.</summary>
    public void SetSpeed(float value)
    {
        if (scrollTween != null)
            scrollTween.Speed = value;
    }

    public override void BeginDrag(Pointer pointer)
    {
        StopTween();
        base.BeginDrag(pointer);
    }

    protected override void OnMoved()
    {
        RefreshView();
        base.OnMoved();
    }

    /// <summary>The lines are centred across the content, which is never shorter than the opening.</summary>
    void LayOut()
    {
        var padding = layout.padding;
        var opening = Content.Parent!.Size;
        columns = layout.layout switch
        {
            ItemLayout.Horizontal => layout.count,
            ItemLayout.Vertical => 1,
            _ => Math.Max(1, (int)((opening.X - padding.Across + layout.spacing.X) / Pitch.X)),
        };
        int rows = columns == 0 ? 0 : (layout.count + columns - 1) / columns;
        var cells = Pitch * new Vector2(columns, rows) - layout.spacing;
        var size = opening;
        size[Axis] = MathF.Max(size[Axis], cells[Axis] + (Horizontal ? padding.Across : padding.Down));
        Content.AnchorMin = Content.AnchorMax = Content.Pivot = TopLeft;
        Content.Size = size;
        Content.Anchored = Vector2.Zero;
        firstPos = new Vector2((size.X - cells.X + layout.cellSize.X) / 2, -layout.cellSize.Y / 2 - padding.Top);
    }

    /// <summary>Where the pool keeps its cells.</summary>
    Node MakeHolder() => new Node("Temp") { Active = false }.Under(Node);

    ItemData ItemAt(int index) =>
        new(index, firstPos + Pitch * new Vector2(index % columns, -(index / columns)));

    IndexRange Seen()
    {
        if (layout.count == 0)
            return IndexRange.Empty;
        int perLine = Horizontal ? 1 : columns;
        int lineCount = (layout.count + perLine - 1) / perLine;
        float length = layout.cellSize[Axis];
        float from = Horizontal ? -Content.Anchored.X : Content.Anchored.Y;
        var lines = new LineRow(MathF.Abs(firstPos[Axis]) - length / 2, length, Pitch[Axis], lineCount);
        return lines.Within(from, from + Content.Parent!.Size[Axis]).Entries(perLine, layout.count);
    }

    void Show(int index)
    {
        var cell = cellPool!.PopOne();
        entityPair.Add(index, cell);
        cell.ItemData = ItemAt(index);
        var rectangle = cell.CellRect.Under(Content);
        rectangle.AnchorMin = rectangle.AnchorMax = TopLeft;
        rectangle.Pivot = new Vector2(0.5f);
        rectangle.Scale = Vector2.One;
        rectangle.Size = layout.cellSize;
        rectangle.Anchored = cell.ItemData.Pos;
        cell.ItemShow(manager.GetEntityParams(index));
    }

    void Hide(int index)
    {
        if (!entityPair.Remove(index, out var cell))
            return;
        cell.ItemHide();
        cellPool!.PushOne(cell);
    }
}
