using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>Pages side by side or one below the other, of which a drag brings the next, with a dot for each.</summary>
public sealed class SwitchPageList : PooledPageList
{
    readonly List<Toggle> m_ToggleBtns = [];

    /// <summary>Where the dots stand, if there are any.</summary>
    public ToggleGroup? togglePoints;

    float begin;
    float scrolledAtBegin;

    private protected override Vector2 Pitch => m_Cell * cellScale;

    /// <summary>At the last page; nothing is scrolled as long as all pages fit.</summary>
    float Last => Math.Max(0, dataCount * Pitch[Axis] - viewPort.Size[Axis]);

    /// <summary>Shows so many pages. Pages and dots are made from templates of the catalogue.</summary>
    public void Data(int dataCount, string name = "", string toggleName = "")
    {
        UseTemplate(name);
        KeepCells(dataCount);
        this.dataCount = dataCount;
        var size = Pitch;
        size[Axis] *= dataCount;
        m_Rect.Size = size;
        MakeCells(dataCount);
        for (int i = 0; i < dataCount; i++)
            Draw(m_InstantiateItems[i], i);
        Scrolled = Math.Min(Scrolled, Last);
        if (togglePoints == null)
            return;
        MakeDots(togglePoints, toggleName);
        ShowDot(0);
    }

    void MakeDots(ToggleGroup group, string toggleName)
    {
        while (m_ToggleBtns.Count > dataCount)
        {
            m_ToggleBtns[^1].Node.Destroy();
            m_ToggleBtns.RemoveAt(m_ToggleBtns.Count - 1);
        }
        while (m_ToggleBtns.Count < dataCount)
        {
            int index = m_ToggleBtns.Count;
            var dot = PageListItemPool.Load(toggleName).Make().Under(group.Node);
            Hang(dot);
            dot.Name = $"item{index}";
            dot.Scale = cellScale;
            var toggle = dot.Need<Toggle>();
            toggle.Group = group;
            toggle.Changed += isOn =>
            {
                if (isOn)
                    MoveToItemByIndex(index);
            };
            m_ToggleBtns.Add(toggle);
        }
    }

    void ShowDot(int index)
    {
        if (index < m_ToggleBtns.Count)
            m_ToggleBtns[index].IsOn = true;
    }

    private protected override void Fit()
    {
        var growth = Node.Size / new Vector2(stdWidth, stdHeight);
        cellScale = stdWidth == 0 || stdHeight == 0 ? Vector2.One : new(growth[1 - Axis]);
    }

    private protected override Vector2 PlaceOf(int index)
    {
        var place = new Vector2();
        place[Axis] = Forwards * index * Pitch[Axis];
        return place;
    }

    public override void MoveToItemByIndex(int index) => Scrolled = Math.Clamp(index * Pitch[Axis], 0, Last);

    public override void BeginDrag(Pointer pointer)
    {
        begin = PlaceOf(pointer);
        scrolledAtBegin = Scrolled;
    }

    public override void Drag(Pointer pointer)
    {
        if (dataCount < 2)
            return;
        float most = viewPort.Size[Axis];
        float way = Math.Clamp(PlaceOf(pointer) - begin, -most, most);
        Scrolled = Math.Clamp(scrolledAtBegin + way, 0, Last);
    }

    public override void EndDrag(Pointer pointer)
    {
        int index = (int)MathF.Round(Scrolled / Pitch[Axis]);
        MoveToItemByIndex(index);
        ShowDot(index);
    }
}
