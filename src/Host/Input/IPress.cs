namespace Host;

/// <summary>A component that can be pressed.</summary>
public interface IPress
{
    void Down(Pointer pointer);

    /// <summary>The pointer was let go over it.</summary>
    void Up(Pointer pointer);

    /// <summary>
    /// The pointer left it while it was pressed, or it was hidden or destroyed: no <see cref="Up"/> follows.
    /// </summary>
    void Exit(Pointer pointer);
}
