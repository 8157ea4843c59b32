using Brast;
using Marrowfel.UI;
using Utility;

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

    OrvaneObjPool<ProfitGizmo>? profitGizmos;

    /// <summary>Something that drops; it belongs to the caller until it is given back.</summary>
    public ProfitGizmo PopProfitGizmo() => (profitGizmos ??= new(ProfitGizmo.Template)).PopOne();

    public void PushProfitGizmo(ProfitGizmo gizmo)
    {
        gizmo.Node.Under(null);
        profitGizmos!.PushOne(gizmo);
    }
}
