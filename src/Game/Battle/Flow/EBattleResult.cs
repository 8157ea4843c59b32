namespace Marrowfel;

/// <summary>What happened when a dungeon is asked for its drop.</summary>
public enum EBattleResult
{
    Success = 0,
    Failed = 1,
    Kill = 2,
}
