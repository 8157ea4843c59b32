using Brast;

namespace Marrowfel;

/// <summary>Keeps items and opens boxes.</summary>
public sealed class BagManager : AbstractSystem
{
    protected override void OnInit()
    {
    }

    public void UpdatePointIDs() => Unbuilt.Asked(this);
}
