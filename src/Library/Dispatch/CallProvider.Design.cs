namespace Orvane_Tools.Components;

// A tool that shows the stage while somebody builds it would call these listeners. The running program never does.
partial class CallProvider
{
    public static void AddEditorOnlyUpdateListener(Action listener)
    {
    }

    public static void RemoveEditorOnlyUpdateListener(Action listener)
    {
    }

    public static void AddOnGizmosListener(Action listener)
    {
    }

    public static void RemoveOnGizmosListener(Action listener)
    {
    }
}
