namespace Marrowfel;

/// <summary>What was bought, and when the offers renew.</summary>
public sealed class StoreSaveData
{
    /// <summary>The rank that purchases have reached.</summary>
    public int vip;
}
