namespace Marrowfel;

/// <summary>Everything in the bag, and the points that boxes gave.</summary>
public sealed class BagSaveData
{
    /// <summary>Which list holds each item present in the bag.</summary>
    public OrderedDictionary<int, ItemSort> ids = [];

    /// <summary>The bag entries, one list per sort.</summary>
    public OrderedDictionary<ItemSort, List<BagItem>> BagItems = [];

    /// <summary>Number of draws ever made of each draw type.</summary>
    public OrderedDictionary<Typeofdraw, int> TypeofdrawForNumber = [];

    /// <summary>Treasure points not yet spent on milestones.</summary>
    public int point;

    /// <summary>Id of the next treasure-point milestone.</summary>
    public int pointID = 1;

    /// <summary>The one-time repair of the currency mirrors has run.</summary>
    public bool Redundancy;

    /// <summary>Stored; nothing reads or writes it.</summary>
    public bool RedundancyRole;

    /// <summary>Collection points earned.</summary>
    public int AllIntegral;

    /// <summary>Collection rewards already claimed.</summary>
    public List<int> IntegralIDs = [];
}
