using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>TaskPanel</c>.</summary>
public sealed class TaskExecutor : UIExecutor
{
    /// <summary>Tasks went on, or the day has renewed them.</summary>
    public const int MSG_Update = 1;

    public override EUILayer UILayer => EUILayer.center;

    public override bool Escape() => Close(destroy: false);
}
