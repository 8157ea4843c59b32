namespace Marrowfel;

/// <summary>The current step of the main tasks.</summary>
public sealed class MainTaskSaveData
{
    /// <summary>The main tasks count what happens.</summary>
    public bool ActiveMainTask = true;

    /// <summary>The row of the current task.</summary>
    public int taskIndex;

    /// <summary>The count; where the task asks for a hero's level, the hero and its level.</summary>
    public int[] TsakValue = new int[2];
}
