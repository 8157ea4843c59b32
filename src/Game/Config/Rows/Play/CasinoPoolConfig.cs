namespace Marrowfel;

/// <summary>A weighted pool of outcomes; the main slot uses pool "300001".</summary>
public class CasinoPoolConfig
{
    /// <summary>Pool id.</summary>
    public string ID = "";

    /// <summary>Stamina cost of one spin.</summary>
    public int Consumvalue;

    /// <summary>Slot award ids.</summary>
    public string[] ContentId = [];

    /// <summary>Pick weights, parallel to ContentId.</summary>
    public int[] Weight = [];
}
