using System.Globalization;
using Brast;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel;

/// <summary>
/// The practice money, which pays for all that has a price in money. Some arrives every day and is saved up to a limit,
/// so that there is something to choose.
/// </summary>
public sealed class PracticePurse : AbstractSystem
{
    const string SavePath = "PracticePurseSaveDataPath";
    const int Daily = 500;
    const int Most = 3500;

    StorageSystem storageSystem = null!;
    PracticePurseSaveData record = new();

    public decimal Content => record.Cents / 100m;

    /// <summary>Where the money comes from: so much a day, up to so much.</summary>
    public static string Allowance => I18n.GetFormattedText(
        "Practice_text_allowance", Written.Price(Format(Daily / 100m)), Written.Price(Format(Most / 100m)));

    /// <summary>With cents where there are any.</summary>
    public static string Format(decimal money) =>
        money.ToString(money % 1 == 0 ? "$0" : "$0.00", CultureInfo.InvariantCulture);

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        record = storageSystem.ReadData<PracticePurseSaveData>(SavePath) ?? new() { Cents = Daily };
        ThisScope.Need<DayWatch>().Look += Fill;
    }

    /// <summary>Pays the money of all days since the last time.</summary>
    public void Fill()
    {
        var now = TimeSystem.GetLoacalTime();
        if (!DayStamp.IsOver(record.Day, now))
            return;
        int days = record.Day is { } last ? Math.Clamp((now.Date - last.DateTime).Days, 0, Most / Daily) : 0;
        record.Cents = Math.Min(Most, record.Cents + days * Daily);
        record.Day = now.Date;
        SaveData();
    }

    /// <returns>False when there is too little in it.</returns>
    public bool Take(decimal price)
    {
        int cents = (int)(price * 100);
        if (cents > record.Cents)
            return false;
        record.Cents -= cents;
        SaveData();
        return true;
    }

    /// <summary>For goods that couldn't be delivered.</summary>
    public void GiveBack(decimal price)
    {
        record.Cents += (int)(price * 100);
        SaveData();
    }

    void SaveData() => storageSystem.CommitData(SavePath, record);
}
