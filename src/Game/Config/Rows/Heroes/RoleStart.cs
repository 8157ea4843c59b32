namespace Marrowfel;

/// <summary>One star level of a hero.</summary>
public sealed class RoleStart
{
    /// <summary>Star level (key).</summary>
    public int ID;

    /// <summary>Fragments needed for the star.</summary>
    public int ShardNub;

    /// <summary>Attack bonus factor.</summary>
    public float AtkPercent;

    /// <summary>Defence bonus factor.</summary>
    public float DefPercent;

    /// <summary>Health bonus factor.</summary>
    public float HpPercent;
}
