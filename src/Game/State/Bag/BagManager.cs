using Brast;

namespace Marrowfel;

/// <summary>Keeps items and opens boxes.</summary>
public sealed class BagManager : AbstractSystem
{
    public BagSaveData BagSaveData { get; private set; } = new();

    protected override void OnInit()
    {
    }

    /// <summary>An item of the bag; an empty entry when there is none.</summary>
    public BagItem GetBagItem(int id)
    {
        Unbuilt.Asked(this);
        return new BagItem { id = id };
    }

    /// <summary>Adds to the number of an item; a negative value takes away.</summary>
    public void UpdateBagData(int id, int value) => Unbuilt.Asked(this);

    /// <summary>Sets the number of an item.</summary>
    public void SetBagData(int id, int value) => Unbuilt.Asked(this);

    /// <summary>What one opening of a box yields; it grants nothing.</summary>
    public (List<int> ids, List<EGoodsType> types, List<int> numbers) Lottery(Typeofdraw type)
    {
        Unbuilt.Asked(this);
        return ([], [], []);
    }

    public bool BagRed() => false;

    public bool BatteryRed() => false;

    public void UpdatePointIDs() => Unbuilt.Asked(this);

    public void AllIntegralChange(int Integral) => Unbuilt.Asked(this);

    public void SaveData() => Unbuilt.Asked(this);
}
