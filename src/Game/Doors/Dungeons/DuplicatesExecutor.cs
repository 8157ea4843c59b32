namespace Marrowfel.UI;

/// <summary>Opens <c>DuplicatesPanel</c>.</summary>
public sealed class DuplicatesExecutor : TabExecutor
{
    /// <summary>A dungeon was swept.</summary>
    public const int SaoDangCombat = 2;
}
