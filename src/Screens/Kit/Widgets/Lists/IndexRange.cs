namespace Marrowfel.UI;

/// <summary>The numbers from one to another, both included; none when the last is smaller.</summary>
readonly record struct IndexRange(int First, int Last)
{
    public static readonly IndexRange Empty = new(0, -1);

    public bool Has(int index) => index >= First && index <= Last;

    /// <summary>From lines to the entries that stand in them.</summary>
    public IndexRange Entries(int perLine, int count) =>
        new(First * perLine, Math.Min(count, (Last + 1) * perLine) - 1);
}
