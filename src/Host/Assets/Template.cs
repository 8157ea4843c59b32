namespace Host;

/// <summary>A named recipe for a branch of nodes; every call builds a new copy.</summary>
public sealed record Template(string Name, Func<Node> Make)
{
    /// <summary>Makes its pictures, on any thread, so that the first copy is complete at once.</summary>
    public Action? Draw { get; init; }
}
