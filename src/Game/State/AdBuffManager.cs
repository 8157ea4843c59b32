using Brast;

namespace Marrowfel;

/// <summary>Runs the boosts that a sponsor break gives.</summary>
public sealed class AdBuffManager : AbstractSystem, IUpdate
{
    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    void IUpdate.Update(float deltaTime)
    {
    }
}
