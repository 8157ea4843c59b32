namespace Marrowfel;

/// <summary>A skill that a hero gained with a break of its level cap.</summary>
public sealed class UpSkill
{
    public int id;
    public List<EEquipAttributeType> Types = [];

    /// <summary>One for each of the types.</summary>
    public List<float> values = [];

    /// <summary>Text key of the description.</summary>
    public string text = "";
}
