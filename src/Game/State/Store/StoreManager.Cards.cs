using Brast;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// Privilege cards: each pays every day for as long as it lasts.
partial class StoreManager
{
    /// <summary>Gives the player a privilege card; one that is owned doesn't last longer.</summary>
    public void GetWeekly(PrivilegeType type)
    {
        var card = new PrivilegeItem { privilegeType = type, dateTimeEx = TimeSystem.GetLoacalTime().Date };
        if (!StoreSaveData.Privilege.TryAdd(type, card))
            return;
        SaveData();
        sceneExecutor.Invoke(SceneExecutor.Msg_ChangeflBtn, []);
    }

    /// <summary>Grants what a card brings every day.</summary>
    /// <returns>False when the player lacks the card, or has had it today.</returns>
    public bool ClaimCard(PrivilegeType type)
    {
        if (!StoreSaveData.Privilege.TryGetValue(type, out var owned) || owned.get)
            return false;
        var card = assetsManager.WeeklyConfigs.First(row => row.Type == type);
        GetPrivilege(type);
        RewardTogether(() => RewardAll(card.EGoodsType, card.Reward, card.Number, SourceOf(type)), "card");
        awardesExecutor.Invoke(AwardesExecutor.MSG_UpdatePagelist, []);
        ThisScope.Need<WeeklyExecutor>().Invoke(WeeklyExecutor.Msg_RefreshView, []);
        return true;
    }

    /// <summary>Whole days after today on which a card still pays; null when it isn't owned, or never ends.</summary>
    public int? CardDaysLeft(PrivilegeType type) =>
        LengthOf(type) is { } days && StoreSaveData.Privilege.TryGetValue(type, out var card)
            ? Math.Clamp((int)(days - (TimeSystem.GetLoacalTime() - card.dateTimeEx).TotalDays), 0, days)
            : null;

    /// <summary>Marks today's reward of a card as claimed.</summary>
    public void GetPrivilege(PrivilegeType type)
    {
        if (StoreSaveData.Privilege.TryGetValue(type, out var card))
            card.get = true;
        SaveData();
    }

    /// <summary>A card's reward of today waits.</summary>
    public bool PrivilegeRed() => StoreSaveData.Privilege.Values.Any(card => !card.get);

    /// <summary>The days for which a card is sold; null for one that never ends.</summary>
    static int? LengthOf(PrivilegeType type) => type switch
    {
        PrivilegeType.Week => 7,
        PrivilegeType.Month => 30,
        _ => null,
    };

    /// <summary>A card as reports name it.</summary>
    static string SourceOf(PrivilegeType type) => type switch
    {
        PrivilegeType.Free => EventManager.VL_card_free,
        PrivilegeType.Week => EventManager.VL_card_week,
        PrivilegeType.Month => EventManager.VL_card_month,
        PrivilegeType.Permanent => EventManager.VL_card_vip,
        _ => NullString,
    };
}
