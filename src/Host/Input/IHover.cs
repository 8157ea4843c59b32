namespace Host;

/// <summary>A component that shows when the pointer rests on it.</summary>
public interface IHover
{
    void Enter(Pointer pointer);

    void Leave(Pointer pointer);
}
