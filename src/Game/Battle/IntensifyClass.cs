using System.Globalization;
using Host;

namespace Marrowfel;

/// <summary>A blessing of the abyss with the strength that was drawn for it; it lasts for one run.</summary>
public sealed class IntensifyClass(EquipDungeon_buff row)
{
    public string id { get; } = row.ID;
    public IntensifyType intensifyType { get; } = row.ValueId;

    /// <summary>The key of its name and effect, which has a place for <see cref="ShowValue"/>.</summary>
    public string des { get; } = row.BuffDes;
    public string icon { get; } = row.Icon;

    /// <summary>What is added to the attribute; shares are parts of one.</summary>
    public float value { get; } = GetValue(row.BuffRange);

    /// <summary>As players read it: shares in percent.</summary>
    public float ShowValue =>
        MathF.Round(value * (intensifyType is IntensifyType.AtkSpeed or IntensifyType.WeaponAtk ? 1 : 100), 1);

    static float GetValue(string range)
    {
        float[] ends = [.. range.Split(Common.PoolSplit).Select(end => float.Parse(end, CultureInfo.InvariantCulture))];
        return MathF.Round(float.Lerp(ends[0], ends[1], App.Current.Random.NextSingle()), 3);
    }
}
