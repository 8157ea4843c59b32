namespace Marrowfel;

/// <summary>How far a task is, or a chest that the points of tasks open.</summary>
public static class TaskStates
{
    public const int Ahead = 0;

    /// <summary>Its award waits.</summary>
    public const int Ready = 1;
    public const int Claimed = 2;
}
