using Brast;
using Utility;

namespace Marrowfel;

/// <summary>Counts the entries of the dungeons.</summary>
public sealed class DuplicatesManager : AbstractSystem
{
    public DuplicatesSaveData DuplicatesSaveData { get; private set; } = new();

    public int TowerTier => DuplicatesSaveData.TowerTier;

    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    /// <summary>Renews the entries when a day has passed.</summary>
    public void CheckDaily() => Unbuilt.Asked(this);

    public void SetGoldNumber(BigNum number) => Unbuilt.Asked(this);

    public void SetDiamondNumber(int number) => Unbuilt.Asked(this);

    public void SetDiamondTier(int tier) => Unbuilt.Asked(this);

    public void SetIntensifyNumber(int number) => Unbuilt.Asked(this);

    public void SetTowerTier(int TowerTier) => Unbuilt.Asked(this);

    public void SaveData() => Unbuilt.Asked(this);
}
