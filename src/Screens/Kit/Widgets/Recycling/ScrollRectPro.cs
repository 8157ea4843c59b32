using Host;

namespace Marrowfel.UI;

/// <summary>Hears everything that the pointer does to a <see cref="ScrollRectPro"/>.</summary>
public interface IEventSystemHelperPro
{
    void OnBeginDrag(Pointer pointer);
    void OnDrag(Pointer pointer);
    void OnEndDrag(Pointer pointer);
    void OnPointerClick(Pointer pointer);
    void OnPointerUp(Pointer pointer);
    void OnPointerDown(Pointer pointer);
}

/// <summary>A scroll view that tells somebody what the pointer does to it.</summary>
public class ScrollRectPro : AutoVelocityScrollRect, IPress
{
    IEventSystemHelperPro? eventHelper;

    public void Init(IEventSystemHelperPro? helper) => eventHelper = helper;

    public override void BeginDrag(Pointer pointer)
    {
        base.BeginDrag(pointer);
        eventHelper?.OnBeginDrag(pointer);
    }

    public override void Drag(Pointer pointer)
    {
        base.Drag(pointer);
        eventHelper?.OnDrag(pointer);
    }

    public override void EndDrag(Pointer pointer)
    {
        base.EndDrag(pointer);
        eventHelper?.OnEndDrag(pointer);
    }

    public void Down(Pointer pointer) => eventHelper?.OnPointerDown(pointer);

    public void Up(Pointer pointer)
    {
        eventHelper?.OnPointerUp(pointer);
        if (!pointer.Dragging)
            eventHelper?.OnPointerClick(pointer);
    }

    public void Exit(Pointer pointer) => eventHelper?.OnPointerUp(pointer);
}
