namespace Brast;

/// <summary>The framework's settings as the game ships them.</summary>
public sealed class BrastSettings
{
    public UISettings UISettings { get; } = new();
    public StorageSettings StorageSettings { get; } = new();
}

/// <summary>How panels are layered.</summary>
public sealed class UISettings
{
    /// <summary>The layers, as bits, on which pop-ups wait for each other.</summary>
    public int LayerQueueFlag = 4;
}

/// <summary>How save records are written.</summary>
public sealed class StorageSettings
{
    /// <summary>Seconds between two flushes: what a crash may cost at most.</summary>
    public float AutoSaveInterval = 1;
}
