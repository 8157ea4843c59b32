using Brast;

namespace Marrowfel;

/// <summary>Knows the group that this player belongs to. The first answer holds for all later starts.</summary>
public sealed class OnlineParamManager : AbstractSystem
{
    public const string SavePath = "ABTestSaveDataPath";
    public const string NameLevel = "AB_GROUP";

    UserManager userManager = null!;
    StorageSystem storageSystem = null!;
    SDKManager sdkManager = null!;
    EventManager eventManager = null!;

    public ABTestSaveData ABTestSaveData { get; private set; } = null!;
    public EABAp ABAp { get; private set; }

    /// <summary>The group is known.</summary>
    public bool OnReady { get; private set; }

    protected override void OnInit()
    {
        userManager = ThisScope.Need<UserManager>();
        storageSystem = ThisScope.Need<StorageSystem>();
        sdkManager = ThisScope.Need<SDKManager>();
        eventManager = ThisScope.Need<EventManager>();
        ABTestSaveData = storageSystem.ReadData<ABTestSaveData>(SavePath) ?? new ABTestSaveData();
    }

    public void Ready()
    {
        ABAp = GetABTest(NameLevel) switch
        {
            "B" => EABAp.B,
            "C" => EABAp.C,
            "D" => EABAp.D,
            _ => EABAp.A,
        };
        OnReady = true;
    }

    public void SaveData() => storageSystem.SaveData(SavePath, ABTestSaveData);

    /// <summary>Only players who began with this version are asked for.</summary>
    string? GetABTest(string key)
    {
        if (!ABTestSaveData.ParamPair.TryGetValue(key, out string? value) && userManager.NewUser)
        {
            value = sdkManager.GetOnlineParam(key);
            ABTestSaveData.ParamPair.Add(key, value);
            SaveData();
        }
        if (!string.IsNullOrEmpty(value))
            eventManager.OnEventVLSetUserProperty(EventManager.VL_abtest, $"{key}_{value}");
        return value;
    }
}
