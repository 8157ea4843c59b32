using Brast;

namespace Marrowfel;

/// <summary>Runs the boosts that a sponsor break gives.</summary>
public sealed class AdBuffManager : AbstractSystem, IUpdate
{
    // What the level reached by watching videos adds to every hero, as a share.
    public float allAtkBuff { get; private set; }
    public float allHpBuff { get; private set; }

    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    void IUpdate.Update(float deltaTime)
    {
    }
}
