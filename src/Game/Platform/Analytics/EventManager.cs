using Brast;
using Host;
using Velloway.Ostrel;

namespace Marrowfel;

/// <summary>Writes down what happens in the game, always with where the player is and how strong.</summary>
public sealed partial class EventManager : AbstractSystem, IUpdate, AdListener
{
    public const string SavePath = "EventSaveDataPath";

    // How a battle has ended.
    public const int BattleWon = 0;
    public const int BattleLost = 1;
    public const int BattleLeft = 2;

    /// <summary>Seconds between two writes of the time played.</summary>
    const float olTimeCold = 5;

    readonly Dictionary<EProfitEventType, float> levelProfitPair = [];
    readonly Dictionary<EProfitEventType, float> levelBeginProfitPair = [];
    StorageSystem storageSystem = null!;
    DungeonManager dungeonManager = null!;
    DateTime battleDT;
    bool battleFlag;
    float olTimmer;

    public EventSaveData EventSaveData { get; private set; } = null!;

    /// <summary>For each kind of advertisement: where the running one was asked for, and what it pays.</summary>
    public Dictionary<AdType, string?> CurAdId { get; } = [];
    public Dictionary<AdType, string?> CurResList { get; } = [];

    public string? curAreaId { get; set; }
    public string? curSceneID { get; private set; }
    public int curPos { get; private set; }

    /// <summary>The formation's combat power.</summary>
    public float zhanli { get; private set; }

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        dungeonManager = ThisScope.Need<DungeonManager>();
        EventSaveData = storageSystem.ReadData<EventSaveData>(SavePath) ?? new EventSaveData();
        string channel = Ostrel.Instance.GetChannel();
        if (!EventSaveData.firstChanel)
        {
            EventSaveData.firstChanel = true;
            SaveData();
            OnEventVLSetUserProperty(VL_first_channel, channel);
        }
        OnEventVLSetUserProperty(VL_latest_channel, channel);
        Ostrel.Instance.adListener = this;
        ReportCount(VL_loading_res_start);
    }

    /// <summary>Reports an event. The parameters must not hold the four that are added to all.</summary>
    public void OnEventVL_Array(string eventName, Dictionary<string, object?>? value = null)
    {
        value ??= [];
        value.Add(VL_area_id, curAreaId);
        value.Add(VL_scene_id, curSceneID);
        value.Add(VL_pos, curPos);
        value.Add(VL_power, zhanli);
        Ostrel.Instance.TrackEvent(EventEndPoint.VL, eventName, value);
    }

    /// <summary>Reports that something has happened, where only that matters.</summary>
    public void ReportCount(string what) => OnEventVL_Array(VL_counting, new() { [VL_target_key] = what });

    /// <summary>Reports that the player opened something by its button.</summary>
    public void ReportClick(string button) => OnEventVL_Array(VL_button_click, new() { [VL_button_id] = button });

    /// <summary>Reports a window that may lead to a purchase or a sponsor break.</summary>
    public void ReportWindow(string window) => OnEventVL_Array(VL_popup_window, new() { [VL_popup_id] = window });

    /// <summary>Reports that the player sees a button which sells something for money.</summary>
    public void ReportSale(string goods) => OnEventVL_Array(VL_pay_btnshow, new() { [VL_item_id] = goods });

    /// <summary>Reports what the player has spent, and on what.</summary>
    public void ReportUse(string resource, string reason, object amount) => OnEventVL_Array(VL_res_use, new()
    {
        [VL_res_id] = resource,
        [VL_res_evt_key] = reason,
        [VL_amount] = amount,
    });

    public void OnEventVLSetUserProperty(string key, object value) =>
        Ostrel.Instance.SetUserProperty(EventEndPoint.VL, key, value);

    /// <summary>Tells the attribution service of an occasion; a unique one once and never again.</summary>
    public void OnEventAttribution(string value, bool unique)
    {
        bool isKnown = EventSaveData.attributionUnique.Contains(value);
        if (string.IsNullOrEmpty(value) || unique && isKnown)
            return;
        if (!isKnown)
        {
            EventSaveData.attributionUnique.Add(value);
            SaveData();
        }
        string token = Settings.Current.AttributionTokens.GetValueOrDefault(value, value);
        Ostrel.Instance.TrackEvent(EventEndPoint.ATTRIBUTION, token, null);
    }

    public void VL_SetCommonArea(string areaId) => curAreaId = areaId;

    public void VL_SetCommonAreaByDungeon() => curAreaId = dungeonManager.DungeonType.Value switch
    {
        EDungeonType.Gold => VL_Area_Gold,
        EDungeonType.Diamond => VL_Area_Diamond,
        EDungeonType.Stone => VL_Area_Stone,
        EDungeonType.Equip => VL_Area_Equip,
        EDungeonType.Tower => VL_Area_Tower,
        _ => VL_Area_Normal,
    };

    public void VL_SetCommonLevel(string sceneID, int lv)
    {
        curSceneID = sceneID;
        curPos = lv;
    }

    public void VL_SetZhanLi(float onzhanli) => zhanli = onzhanli;

    public void BattleStart(string flagStr)
    {
        levelProfitPair.Clear();
        battleDT = App.Current.Clock.Now;
        battleFlag = true;
        OnEventVL_Array(VL_progre_start, WithResources(new() { [VL_flags] = flagStr }, levelBeginProfitPair));
        levelBeginProfitPair.Clear();
    }

    /// <param name="type"><see cref="BattleWon"/>, <see cref="BattleLost"/> or <see cref="BattleLeft"/>.</param>
    public void BattleEnd(int type)
    {
        if (!battleFlag)
            return;
        battleFlag = false;
        string name = type switch
        {
            BattleLost => VL_progre_failed,
            BattleLeft => VL_progre_exit,
            _ => VL_progre_completed,
        };
        float seconds = (float)(App.Current.Clock.Now - battleDT).TotalSeconds;
        OnEventVL_Array(name, WithResources(new() { [VL_time_cost] = seconds }, levelProfitPair));
    }

    public void AddLevelProfit(EProfitEventType type, float value) => Add(levelProfitPair, type, value);

    public void AddLevelBeginProfit(EProfitEventType type, float value) => Add(levelBeginProfitPair, type, value);

    public void SaveData()
    {
        EventSaveData.OnlineTimmer += olTimmer;
        olTimmer = 0;
        storageSystem.CommitData(SavePath, EventSaveData);
    }

    void IUpdate.Update(float deltaTime)
    {
        olTimmer += deltaTime;
        if (olTimmer >= olTimeCold)
            SaveData();
    }

    void AdListener.OnAdShow(Ad ad) =>
        Report(VL_ad_show, ad, new() { [VL_ad_id] = CurAdId.GetValueOrDefault(ad.Type) });

    void AdListener.OnAdRewarded(Ad ad)
    {
        if (ad.Type == AdType.VIDEO)
            Report(VL_ad_ok, ad, []);
    }

    void AdListener.OnAdRevenue(Ad ad) => Report(VL_ad_revenue, ad, new()
    {
        [VL_ad_id] = CurAdId.GetValueOrDefault(ad.Type),
        [VL_revenue] = ad.Ecpm,
        [VL_res_list] = CurResList.GetValueOrDefault(ad.Type),
    });

    void AdListener.OnAdClicked(Ad ad)
    {
    }

    void AdListener.OnAdClosed(Ad ad)
    {
    }

    void Report(string eventName, Ad ad, Dictionary<string, object?> value)
    {
        value[VL_ad_type] = ad.Type == AdType.OTHER ? VL_unknown : ad.Type.ToString().ToLowerInvariant();
        value[VL_ad_provider] = string.IsNullOrEmpty(ad.NetworkName) ? VL_unknown : ad.NetworkName;
        OnEventVL_Array(eventName, value);
    }

    static Dictionary<string, object?> WithResources(
        Dictionary<string, object?> value, Dictionary<EProfitEventType, float> resources)
    {
        if (resources.Count > 0)
            value[VL_res_list] = JsonUtils.ToJson(resources);
        return value;
    }

    static void Add(Dictionary<EProfitEventType, float> resources, EProfitEventType type, float value) =>
        resources[type] = resources.GetValueOrDefault(type) + value;
}
