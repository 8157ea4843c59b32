namespace Marrowfel;

/// <summary>Permanent bonuses earned by the number of ads watched.</summary>
public sealed class AdLevel
{
    /// <summary>Ad level.</summary>
    public int Level;

    /// <summary>Attack bonus.</summary>
    public float Atk;

    /// <summary>Health bonus.</summary>
    public float Hp;

    /// <summary>Ads watched to reach the level.</summary>
    public int AdvertisingNum;
}
