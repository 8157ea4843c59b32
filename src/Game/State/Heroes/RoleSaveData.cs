namespace Marrowfel;

/// <summary>One hero and how far it has grown.</summary>
public sealed class RoleSaveData
{
    /// <summary>The hero's class, which decides what its equipment looks like.</summary>
    public ERoleType characterType;

    public string ID = "";
    public int Level;

    /// <summary>How often the hero has broken its level cap.</summary>
    public int Quality;

    /// <summary>Stars, and the fragments towards the next one.</summary>
    public int fragment;
    public int StarLevel;

    /// <summary>Kept in the record; nothing reads or writes it, nor the genes below.</summary>
    public int MaxGene;

    /// <summary>Stars for which the handbook has paid, and whether it has paid for the hero itself.</summary>
    public int Integral;
    public bool GetUnlock;

    public OrderedDictionary<string, int>? Genes;

    public OrderedDictionary<EEquipType, int> EquipLevel = [];

    /// <summary>What the hero learnt at its breaks, in order.</summary>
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

    /// <summary>How many the hero hits at once. A break may have taught it.</summary>
    public int Targets(RoleData row) =>
        (int)TyprForValue(EEquipAttributeType.AtkAdd) is > 0 and var learnt ? learnt : row.Atk_num;

    /// <summary>The skill that heals a hero whose health is low: below which share, and how much.</summary>
    public (bool Has, float Threshold, float Ratio) HasMinHp()
    {
        var skill = upSkills.Find(skill => skill.Types.Contains(EEquipAttributeType.MinHp));
        return skill == null ? default : (true, skill.values[0], skill.values[1]);
    }
}
