namespace Marrowfel;

/// <summary>The current step of the main tasks.</summary>
public sealed class MainTaskSaveData
{
    /// <summary>Main tasks count reports; nothing sets it false.</summary>
    public bool ActiveMainTask = true;

    /// <summary>Position of the current task in the main task table.</summary>
    public int taskIndex;

    /// <summary>
    /// Progress: element 0 is the count (the hero id for type 18), element 1 the hero level for type 18.
    /// </summary>
    public int[] TsakValue = new int[2];
}
