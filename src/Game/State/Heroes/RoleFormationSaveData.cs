namespace Marrowfel;

/// <summary>Where each hero stands.</summary>
public sealed class RoleFormationSaveData
{
    /// <summary>Hero ids with their place, from 0 to 3.</summary>
    public OrderedDictionary<string, int> FormationMap = [];
}
