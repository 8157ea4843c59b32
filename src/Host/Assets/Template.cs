namespace Host;

/// <summary>A named recipe for a branch of nodes; every call builds a new copy.</summary>
public sealed record Template(string Name, Func<Node> Make);
