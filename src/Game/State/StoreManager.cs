using Brast;

namespace Marrowfel;

/// <summary>Grants goods, and sells them.</summary>
public sealed class StoreManager : AbstractSystem, IUpdate
{
    public StoreSaveData StoreSaveData { get; private set; } = new();

    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    void IUpdate.Update(float deltaTime)
    {
    }
}
