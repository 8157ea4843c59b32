using Brast;

namespace Marrowfel;

/// <summary>Knows the current main task.</summary>
public sealed class MainTaskManager : AbstractSystem
{
    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);
}
