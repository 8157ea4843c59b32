using System.Globalization;

namespace Marrowfel;

/// <summary>Which piece each hero class shows in a slot from a level on.</summary>
public sealed class AppearanceForType
{
    public readonly int level;
    public readonly Dictionary<ERoleType, string> EquipAppearance = [];

    public AppearanceForType(EquipAppearance row)
    {
        level = row.Level;
        foreach (string entry in row.Appearance)
        {
            string[] parts = entry.Split(Common.PoolSplit);
            EquipAppearance.Add((ERoleType)int.Parse(parts[0], CultureInfo.InvariantCulture), parts[1]);
        }
    }
}
