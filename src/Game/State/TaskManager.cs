using Brast;

namespace Marrowfel;

/// <summary>Keeps daily and weekly tasks.</summary>
public sealed class TaskManager : AbstractSystem
{
    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);
}
