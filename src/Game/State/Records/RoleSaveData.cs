namespace Marrowfel;

/// <summary>One hero and how far it has grown.</summary>
public sealed class RoleSaveData
{
    /// <summary>
    /// Hero class: RoleChainsaw 1, RolePistol 2, RoleSniperriflee 3 (All 99 is no class); selects the equipment
    /// pieces.
    /// </summary>
    public ERoleType characterType;

    /// <summary>Key of the hero's RoleData row; hero ids are decimal numbers written as text.</summary>
    public string ID = "";

    /// <summary>Hero level; the UpgradeConfig row at position Level - 1 holds its cost and coefficient.</summary>
    public int Level;

    /// <summary>Breakthroughs done; index into the hero's RoleBreak rows.</summary>
    public int Quality;

    /// <summary>Fragments held towards the next star.</summary>
    public int fragment;

    /// <summary>Stars.</summary>
    public int StarLevel;

    /// <summary>Kept in the record, not used.</summary>
    public int MaxGene;

    /// <summary>Handbook star rewards claimed (a reward is open while Integral &lt; StarLevel).</summary>
    public int Integral;

    /// <summary>Handbook reward for unlocking the hero claimed.</summary>
    public bool GetUnlock;

    /// <summary>Kept in the record, not used.</summary>
    public OrderedDictionary<string, int>? Genes;

    /// <summary>Level of each equipment slot: Weapon 0, Head 1, Body 2 (None -1 is never a slot).</summary>
    public OrderedDictionary<EEquipType, int> EquipLevel = [];

    /// <summary>Break skills gained at breakthroughs, in the order gained.</summary>
    public List<UpSkill> upSkills = [];

    /// <summary>Takes back levels, breaks and their skills; stars, fragments and equipment stay.</summary>
    public void RoleClear()
    {
        upSkills.Clear();
        Level = 1;
        Quality = 0;
    }

    public void EQClear()
    {
        foreach (var slot in EquipLevel.Keys.ToArray())
            EquipLevel[slot] = 1;
    }

    /// <summary>What all break skills together add to an attribute.</summary>
    public float TyprForValue(EEquipAttributeType type)
    {
        float sum = 0;
        foreach (var skill in upSkills)
            for (int i = 0; i < skill.Types.Count; i++)
                if (skill.Types[i] == type)
                    sum += skill.values[i];
        return sum;
    }

    /// <summary>The skill that heals a hero whose health is low: below which share, and how much.</summary>
    public (bool Has, float Threshold, float Ratio) HasMinHp()
    {
        var skill = upSkills.Find(skill => skill.Types.Contains(EEquipAttributeType.MinHp));
        return skill == null ? default : (true, skill.values[0], skill.values[1]);
    }
}
