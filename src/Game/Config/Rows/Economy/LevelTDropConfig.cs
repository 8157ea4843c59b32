namespace Marrowfel;

/// <summary>Loaded; no part of the game reads it.</summary>
public sealed class LevelTDropConfig
{
    /// <summary>Level threshold.</summary>
    public int Level;

    /// <summary>Drop entries.</summary>
    public int[] TDrop = [];

    /// <summary>Pick weights, parallel to TDrop.</summary>
    public int[] Weight = [];
}
