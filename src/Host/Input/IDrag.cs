namespace Host;

/// <summary>A component that can be dragged, by itself or by what lies on it.</summary>
public interface IDrag
{
    /// <summary>The pointer went down on it; a drag may follow.</summary>
    void Touch(Pointer pointer) { }

    void BeginDrag(Pointer pointer);

    void Drag(Pointer pointer);

    /// <summary>Also when it was hidden or destroyed meanwhile.</summary>
    void EndDrag(Pointer pointer);
}
