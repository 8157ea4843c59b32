namespace Orvane_Tools.Core;

/// <summary>A place in a grid on a plane.</summary>
public readonly record struct HostVector2Int(int x, int y);

/// <summary>A place in a grid in space.</summary>
public readonly record struct HostVector3Int(int x, int y, int z);
