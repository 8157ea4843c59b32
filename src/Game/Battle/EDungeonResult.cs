namespace Marrowfel;

/// <summary>How a dungeon's floor ended.</summary>
public enum EDungeonResult
{
    Success = 0,
    Failed = 1,
    Timeout = 2,
}
