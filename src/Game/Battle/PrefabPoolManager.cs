using Brast;

namespace Marrowfel;

/// <summary>Lends out units, shots and effects and takes them back.</summary>
public sealed class PrefabPoolManager : AbstractUtility, ITick
{
    protected override void OnInit()
    {
    }

    public void Preload() => Unbuilt.Asked(this);

    void ITick.Tick(float deltaTime)
    {
    }
}
