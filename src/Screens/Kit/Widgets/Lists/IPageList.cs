using System.Numerics;
using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>
/// A list or grid of any length that has cells only for what is seen. Its owner tells how many entries there are and
/// draws an entry into a cell; the list makes, places and reuses the cells while it scrolls.
/// </summary>
public partial class IPageList : Scroll
{
    static readonly Vector2 TopLeft = new(0, 1);

    public e_Direction m_Direction = e_Direction.Vertical;

    /// <summary>Cells in a line: the columns of a vertical list, the rows of a horizontal one.</summary>
    public int m_Row = 1;

    /// <summary>Between two lines.</summary>
    public float m_SpacingX;

    /// <summary>Between two cells of a line.</summary>
    public float m_SpacingY;

    /// <summary>Before the first line.</summary>
    public float m_TopY;

    /// <summary>Centres a single line that is shorter than the list.</summary>
    public bool m_Mid;

    /// <summary>Lets go of all cells whenever the list is filled, so that each is drawn as if it was new.</summary>
    public bool m_IsClearList;

    /// <summary>Makes a cell. Without one the list takes the first that <see cref="Data"/> is given.</summary>
    public Func<Node>? m_CellObjectItem;

    /// <summary>Draws an entry into a cell, all of it: the cell may have shown another one before.</summary>
    public Action<int, Node>? onItemUpdateAction;

    /// <summary>A cell has left the list's frame.</summary>
    public Action<int, Node>? onItemRemoveAction;

    /// <summary>A cell was clicked; see <see cref="OnClickCell"/>.</summary>
    public Action<int, Node>? m_FuncOnClickCallBack;

    Vector2 cellSize;
    Vector2 frame;
    float contentLength;
    bool isInited;

    /// <summary>How far a single short line was moved to stand in the middle.</summary>
    float firstPos;

    /// <summary>Where the content stood when a cell last came into sight.</summary>
    Vector2 lastStop;

    /// <summary>Entries, or -1 before the list was first filled.</summary>
    public int m_MaxCount { get; private set; } = -1;

    /// <summary>The index of the scrolling axis in a vector.</summary>
    int Axis => m_Direction == e_Direction.Horizontal ? 0 : 1;

    /// <summary>The way in which the lines go on: to the right or down.</summary>
    int Forwards => m_Direction == e_Direction.Horizontal ? 1 : -1;

    float Pitch => cellSize[Axis] + m_SpacingX;

    int LineCount => (m_MaxCount + m_Row - 1) / m_Row;

    /// <summary>
    /// Shows so many entries and draws those that are seen. With another number than before the list goes back to its
    /// start, else it stays where it is.
    /// </summary>
    public void Data(
        int num, Func<Node>? template = null,
        Action<int, Node>? callBack = null, Action<int, Node>? onClickCallBack = null)
    {
        onItemUpdateAction = callBack ?? onItemUpdateAction;
        m_FuncOnClickCallBack = onClickCallBack ?? m_FuncOnClickCallBack;
        if (!isInited)
            Init(template);
        bool isOther = num != m_MaxCount;
        KeepCells(m_IsClearList ? 0 : num, num);
        m_MaxCount = num;
        Measure();
        isStale = true;
        if (isOther)
        {
            Stop();
            MoveTo(0);
            return;
        }
        ShowSeen();
        PointToMore();
    }

    /// <summary>Draws all entries anew that are seen.</summary>
    public void UpdateList()
    {
        isStale = true;
        ShowSeen();
    }

    /// <summary>Draws one entry anew if it is seen.</summary>
    public void UpdateItemByIndex(int index)
    {
        if (cells[index] != null)
            Draw(index);
    }

    /// <summary>The cell that shows an entry; none when it is out of sight.</summary>
    public Node? GetItemByIndex(int index) => cells[index]?.Node;

    /// <summary>
    /// Where the upper left corner of an entry's cell lies on the content, without the centring of a short line.
    /// </summary>
    public Vector3 GetVector3ByIndex(int index)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, m_MaxCount);
        var place = new Vector2();
        place[Axis] = Forwards * (m_TopY + index / m_Row * Pitch);
        place[1 - Axis] = -Forwards * (index % m_Row * (cellSize[1 - Axis] + m_SpacingY));
        return new Vector3(place, 0);
    }

    /// <summary>Jumps to the line of an entry; where the entry begins a line, one spacing before it.</summary>
    public void MoveToItemByIndex(int index)
    {
        float line = index / (float)m_Row;
        float target = cellSize[Axis] * MathF.Floor(line) + m_SpacingX * (MathF.Ceiling(line) - 1);
        float most = contentLength - Content.Parent!.Size[Axis];
        Stop();
        MoveTo(target < 0 ? 0 : MathF.Min(target, most));
    }

    /// <summary>Goes back to where the last cell came into sight.</summary>
    public void MoveToLastPos() => MoveTo(lastStop);

    /// <summary>To be called by a cell that was clicked.</summary>
    public void OnClickCell(Node cell) => m_FuncOnClickCallBack?.Invoke(cell.Need<IPageListItem>().index, cell);

    /// <summary>Follows a frame that has another size now.</summary>
    public void UpdateSize()
    {
        frame = Node.Size;
        if (m_MaxCount < 0)
            return;
        Measure();
        isStale = true;
        ShowSeen();
        PointToMore();
    }

    /// <summary>Measures the list and its first cell.</summary>
    void Init(Func<Node>? template)
    {
        Horizontal = m_Direction == e_Direction.Horizontal;
        Vertical = !Horizontal;
        m_CellObjectItem ??= template;
        if (m_CellObjectItem == null)
            throw new InvalidOperationException($"'{Node.Name}' has no template for its cells");
        Content = Node.Find("ViewPort/Content");
        Content.Pivot = TopLeft;
        CheckAnchor(Content);
        frame = Node.Size;
        var first = MakeCell();
        cellSize = first.Node.Size;
        if (!(cellSize[Axis] > 0))
            throw new InvalidOperationException($"the cells of '{Node.Name}' have no size");
        idle.Push(first);
        isInited = true;
    }

    protected override void OnMoved()
    {
        ShowSeen();
        PointToMore();
        base.OnMoved();
        TellPlace();
    }

    protected override void LateUpdate(float dt)
    {
        if (isInited && Node.Size != frame)
            UpdateSize();
    }

    /// <summary>
    /// Hangs a rectangle on the edge at which the list begins, unless it hangs there or in the upper left corner
    /// already. It keeps its size.
    /// </summary>
    void CheckAnchor(Node rectangle)
    {
        var (low, high) = Vertical ? (TopLeft, Vector2.One) : (Vector2.Zero, TopLeft);
        if (HangsOn(TopLeft, TopLeft) || HangsOn(low, high))
            return;
        var size = rectangle.Size;
        rectangle.AnchorMin = low;
        rectangle.AnchorMax = high;
        rectangle.Size = size;

        bool HangsOn(Vector2 from, Vector2 to) =>
            rectangle.AnchorMin.AlmostEquals(from, 1e-10f) && rectangle.AnchorMax.AlmostEquals(to, 1e-10f);
    }

    /// <summary>Works out how long the content is and whether its only line is centred.</summary>
    void Measure()
    {
        contentLength = m_TopY + LineCount * Pitch;
        var size = Content.SizeDelta;
        size[Axis] = MathF.Max(contentLength, frame[Axis]);
        Content.SizeDelta = size;
        float length = m_MaxCount * Pitch;
        bool isCentred = m_Mid && m_Row == 1 && length < frame[Axis];
        firstPos = isCentred ? Forwards * ((frame[Axis] - length + m_SpacingX) / 2 - m_TopY) : 0;
    }

    /// <summary>So far from the start of the list. Whoever listens is told even if that is where it stands.</summary>
    void MoveTo(float distance)
    {
        var place = Content.Anchored;
        place[Axis] = -Forwards * distance;
        MoveTo(place);
    }

    void MoveTo(Vector2 place)
    {
        if (Content.Anchored == place)
            OnMoved();
        else
            Content.Anchored = place;
    }
}
