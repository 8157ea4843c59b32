using Brast;

namespace Marrowfel;

/// <summary>Keeps items and opens boxes.</summary>
public sealed class BagManager : AbstractSystem
{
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

    public void UpdatePointIDs() => Unbuilt.Asked(this);
}
