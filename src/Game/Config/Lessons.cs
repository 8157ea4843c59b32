namespace Marrowfel;

/// <summary>
/// The one switch for the lessons of the first stages. They are off until the overlay that gives them is built; what
/// they would unlock, above all heroes and the slot machine, is open from the start.
/// </summary>
public static class Lessons
{
    const int Never = -1;

    /// <summary>Lessons that lock something until they are over.</summary>
    static readonly string[] locking = ["700001", "700002", "700003", "700004", "700005", "700006"];

    public static bool AreOn => false;

    /// <summary>Entry 1 of a lesson's condition is the stage at which it starts.</summary>
    internal static List<GuidanceConfig> Scheduled(List<GuidanceConfig> rows)
    {
        if (!AreOn)
            foreach (var row in rows.Where(row => locking.Contains(row.ID)))
                row.Condition[1] = Never;
        return rows;
    }
}
