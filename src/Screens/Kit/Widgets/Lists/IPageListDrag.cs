using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// A list out of which one item can be dragged: a finger that goes up or down far enough takes it along.
/// </summary>
public sealed class IPageListDrag : IPageList
{
    /// <summary>How far the finger has to go.</summary>
    public float offsetY = 50;

    /// <summary>What the item hangs under while it is dragged.</summary>
    public Node? dragParent;

    /// <summary>The item that comes along; usually set when a drag begins.</summary>
    public Node? dragItem;

    public Action<Pointer>? dragBeginAction;

    /// <summary>Moves the item instead of the list, which lets it follow the finger.</summary>
    public Action<Pointer>? dragIngAction;

    /// <summary>The item was let go and is back in its place.</summary>
    public Action<Pointer>? dragEndAction;

    Vector3 originalPos;
    Vector2 finger;
    float dragY;

    /// <summary>Whether the item has come loose.</summary>
    public bool isLock { get; private set; }

    public override void BeginDrag(Pointer pointer)
    {
        base.BeginDrag(pointer);
        dragBeginAction?.Invoke(pointer);
        isLock = false;
        dragY = 0;
        finger = pointer.World;
    }

    public override void Drag(Pointer pointer)
    {
        if (isLock && dragItem != null)
            Follow(dragItem, pointer);
        else
            base.Drag(pointer);
        var way = Node.ToLocal(pointer.World) - Node.ToLocal(finger);
        finger = pointer.World;
        dragY += way.Y;
        if (isLock || dragItem == null || MathF.Abs(dragY) < offsetY)
            return;
        isLock = true;
        originalPos = dragItem.Position;
        base.EndDrag(pointer);              // the list goes to rest without the finger
        Stop();
    }

    public override void EndDrag(Pointer pointer)
    {
        if (isLock && dragItem != null)
        {
            dragItem.Under(Content, stay: true);
            dragItem.Position = originalPos;
            dragEndAction?.Invoke(pointer);
        }
        else
            base.EndDrag(pointer);
        isLock = false;
    }

    void Follow(Node item, Pointer pointer)
    {
        item.Under(dragParent, stay: true);
        if (dragIngAction != null)
            dragIngAction(pointer);
        else
            item.WorldPosition += new Vector3(pointer.World - finger, 0);
    }
}
