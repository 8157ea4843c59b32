using Brast;

namespace Marrowfel;

/// <summary>Keeps the turrets and their batteries.</summary>
public sealed class FortManager : AbstractSystem, IUpdate
{
    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    void IUpdate.Update(float deltaTime)
    {
    }
}
