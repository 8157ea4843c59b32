using Brast;

namespace Marrowfel;

/// <summary>Counts the entries of the dungeons.</summary>
public sealed class DuplicatesManager : AbstractSystem
{
    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);
}
