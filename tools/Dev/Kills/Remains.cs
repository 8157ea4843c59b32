namespace Dev.Kills;

/// <summary>What a game has left on the disk that ended without a warning.</summary>
static class Remains
{
    /// <summary>Real seconds: longer than any record may wait.</summary>
    const double LongestLoss = 20;

    /// <summary>The records must be those of one moment, and of a late one.</summary>
    /// <returns>The seconds that are lost, and what is wrong if something is.</returns>
    public static (double Loss, string? Fault) Examine(string data)
    {
        var found = Moment.Of(Path.Combine(data, "SaveData"));
        Moment? end = null;
        Moment? next = null;
        foreach (var moment in Ledger.FromEnd(Path.Combine(data, Ledger.Name)))
        {
            end ??= moment;
            if (found.Gains(moment).Length == 0 && found.Deeds(moment).Length == 0)
            {
                double loss = next == null ? 0 : end.Second - next.Second;
                return (loss, loss > LongestLoss ? $"what was done in {loss:0} s is lost" : null);
            }
            next = moment;
        }
        // A game that had only just loaded hasn't written down anything yet.
        return end == null ? default : (0, "the records are of no moment that was; since the last: "
            + string.Join(", ", [.. found.Gains(end), .. found.Deeds(end)]));
    }
}
