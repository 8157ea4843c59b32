namespace Marrowfel;

/// <summary>Everything in the bag, and the points that boxes and heroes gave.</summary>
public sealed class BagSaveData
{
    /// <summary>The list in which each item of the bag is.</summary>
    public OrderedDictionary<int, ItemSort> ids = [];
    public OrderedDictionary<ItemSort, List<BagItem>> BagItems = [];

    /// <summary>Draws from each kind of box, ever.</summary>
    public OrderedDictionary<Typeofdraw, int> TypeofdrawForNumber = [];

    /// <summary>Points of opened boxes that are not spent yet, and the milestone that they go to next.</summary>
    public int point;
    public int pointID = 1;

    /// <summary>The balances were copied into the bag of a player who began before they were kept there.</summary>
    public bool Redundancy;

    /// <summary>Kept in the record; nothing reads or writes it.</summary>
    public bool RedundancyRole;

    /// <summary>Points of the hero handbook, ever, and the rewards that were claimed for them.</summary>
    public int AllIntegral;
    public List<int> IntegralIDs = [];
}
