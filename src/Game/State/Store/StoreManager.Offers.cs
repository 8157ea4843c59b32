using Brast;

namespace Marrowfel;

// Privilege cards, gift packs and offers of limited time.
partial class StoreManager
{
    /// <summary>Gives the player a privilege card; one that is owned doesn't last longer.</summary>
    public void GetWeekly(PrivilegeType type) => Unbuilt.Asked(this);

    /// <summary>Marks today's reward of a card as claimed.</summary>
    public void GetPrivilege(PrivilegeType type) => Unbuilt.Asked(this);

    /// <summary>How often a gift pack was bought in its day, week or month.</summary>
    public int NumberCycleBuy(int id) => StoreSaveData.CycleBuyForNumber.GetValueOrDefault(id);

    /// <summary>Shows an offer of limited time once and for all.</summary>
    /// <returns>False when the player has had it.</returns>
    public bool AddPromotion(PromotionConfig config, bool save)
    {
        Unbuilt.Asked(this);
        return false;
    }

    /// <summary>A card's reward of today waits.</summary>
    public bool PrivilegeRed() => false;

    /// <summary>Nothing was won at the prize wheel today.</summary>
    public bool WheelRed() => StoreSaveData.PrizeWheelGotList.Count == 0;

    /// <summary>A rank's discount pack waits.</summary>
    public bool VIPRed() => false;

    /// <summary>A free gift pack waits.</summary>
    public bool NumberCycleRed() => false;
}
