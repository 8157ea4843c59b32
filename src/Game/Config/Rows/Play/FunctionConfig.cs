namespace Marrowfel;

/// <summary>When a feature unlocks.</summary>
public sealed class FunctionConfig
{
    /// <summary>The feature's number.</summary>
    public string Function { get; set; } = "";

    /// <summary>What unlocks it.</summary>
    public int UnlockType { get; set; }

    /// <summary>The level index that unlocks it; for feature "10" the hero that is granted.</summary>
    public string UnlockID { get; set; } = "";
}
