using Brast;

namespace Marrowfel;

/// <summary>
/// Grants goods, and sells them: for money, for sponsor breaks and in the daily store. Panels change its record
/// themselves and then call <see cref="SaveData"/>.
/// </summary>
public sealed partial class StoreManager : AbstractSystem, IUpdate
{
    /// <summary>Stands for no key, where a grant isn't reported.</summary>
    public const string NullString = "";

    public StoreSaveData StoreSaveData { get; private set; } = new();

    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    public void SaveData() => Unbuilt.Asked(this);

    void IUpdate.Update(float deltaTime)
    {
    }
}
