namespace Marrowfel;

/// <summary>A turret battery that speeds up the battle.</summary>
public sealed class BatteryType
{
    /// <summary>Battery id.</summary>
    public int ID;

    /// <summary>Item id consumed.</summary>
    public int ItemId;

    /// <summary>Turret attack interval in milliseconds while the battery runs (replaces FortData.Times).</summary>
    public int Times;

    /// <summary>Minutes of effect per item.</summary>
    public int Duration;

    /// <summary>Battle speed while the battery runs.</summary>
    public float Speed;

    /// <summary>Shown speed figure.</summary>
    public int Timespeed;

    /// <summary>Goods ids offered to obtain the battery.</summary>
    public string[] CostType = [];
}
