namespace Brast.UI;

/// <summary>A panel that waits until its place on the layer is free.</summary>
public readonly record struct PanelPopData(UIExecutor Executor, object?[] Args);
