using Brast;

namespace Marrowfel;

/// <summary>What was bought and watched, what is offered today, and when the offers renew.</summary>
public sealed class StoreSaveData
{
    /// <summary>Transactions of every purchase already granted.</summary>
    public List<string> Tokens = [];

    /// <summary>00:00 of the day of the last daily reset (trusted clock).</summary>
    public DateTimeEx? DailyDT;

    /// <summary>When the next week begins, always a Monday 00:00.</summary>
    public DateTimeEx? WeekDT;

    /// <summary>00:00 of the day of the last monthly reset.</summary>
    public DateTimeEx? MonthDT;

    /// <summary>Kept in the record; nothing reads or writes it.</summary>
    public int KeyNumber;

    /// <summary>Today's offers of the daily store.</summary>
    public List<DayItem> dayItems = [];

    /// <summary>For each section of the store (its number) the goods that it shows today.</summary>
    public OrderedDictionary<int, List<string>> StoreShowList = [];

    /// <summary>How often each of the goods was bought or watched today.</summary>
    public OrderedDictionary<string, int> TOD_Goods = [];

    /// <summary>Kept in the record; nothing reads or writes it.</summary>
    public OrderedDictionary<string, DateTimeEx> ProductRefresh = [];

    /// <summary>Purchases of each gift pack in its day, week or month.</summary>
    public OrderedDictionary<int, int> CycleBuyForNumber = [];

    /// <summary>Ranks whose discount pack was bought.</summary>
    public OrderedDictionary<int, bool> VipForDiscounts = [];

    /// <summary>Today's free hero draw is still to be had, and the one for a sponsor break.</summary>
    public bool FreeLottery = true;
    public bool AdLottery = true;

    /// <summary>The daily store has not been opened since its offers were renewed.</summary>
    public bool OpenDay;

    /// <summary>Coin exchanges today.</summary>
    public int AlchemyNumber;

    /// <summary>How often the daily store was drawn anew today.</summary>
    public int RefreshTimes;

    /// <summary>Today's prize wheel, its spins, whether its goods were bought and what was won.</summary>
    public int PrizeWheelID;
    public int PrizeCount;
    public bool PrizeWheelBuyed;
    public List<int> PrizeWheelGotList = [];

    /// <summary>Sums paid that the attribution service was told of.</summary>
    public List<float> attribution = [];

    /// <summary>The player's privilege cards.</summary>
    public OrderedDictionary<PrivilegeType, PrivilegeItem> Privilege = [];

    /// <summary>The player has bought that no advertisements come by themselves.</summary>
    public bool RemoveAdvertising;

    /// <summary>Sponsor breaks watched to the end, ever.</summary>
    public int VideoCount;

    /// <summary>Purchases, ever.</summary>
    public int PurchaseCount;

    /// <summary>Diamonds of packs that were granted as a purchase.</summary>
    public int PurchaseDiamond;

    /// <summary>The prices of all purchases together.</summary>
    public float BillAmount;

    /// <summary>The rank that purchases have reached.</summary>
    public int vip;

    /// <summary>First-purchase packs bought.</summary>
    public int firstBuyNumber;

    /// <summary>Offers of limited time that the player has seen.</summary>
    public OrderedDictionary<int, PromotionData> PromotionPair = [];

    /// <summary>The questionnaire was answered and paid for.</summary>
    public bool HasAnswered;

    /// <summary>Costumes and skins of the player.</summary>
    public List<string> CostumeList = [];
}
