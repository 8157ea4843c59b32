namespace Marrowfel;

/// <summary>
/// All that a hero gains beyond its table row: from equipment, stars, breaks, the base, sets, rank and runs. Units on
/// the field keep a reference to it, so a change reaches them at once.
/// </summary>
public sealed class RoleAttribute
{
    public float ATK;
    public float HP;
    public float AtkPercent;
    public float CRITRate;
    public float CRITDamage;
    public float Def;
    public float Hit;
    public float Dodge;
    public float DamageReduction;
    public float HpPercent;
    public float DefPercent;
    public float AtkSpeed;
    public float CritResistRate;
    public float EnhancedDamage;

    /// <summary>Adds one bonus; shares multiply.</summary>
    public void Add(EEquipAttributeType type, float value)
    {
        switch (type)
        {
            case EEquipAttributeType.Hp:
                HP += value;
                break;
            case EEquipAttributeType.Def:
                Def += value;
                break;
            case EEquipAttributeType.Atk:
                ATK += value;
                break;
            case EEquipAttributeType.Cirt:
                CRITRate += value;
                break;
            case EEquipAttributeType.CritDamage:
                CRITDamage += value;
                break;
            case EEquipAttributeType.Hit:
                Hit += value;
                break;
            case EEquipAttributeType.Dodge:
                Dodge += value;
                break;
            case EEquipAttributeType.DamageReduction:
                DamageReduction += value;
                break;
            case EEquipAttributeType.AtkSpeed:
                AtkSpeed += value;
                break;
            case EEquipAttributeType.HpPercent:
                HpPercent *= 1 + value;
                break;
            case EEquipAttributeType.DefPercent:
                DefPercent *= 1 + value;
                break;
            case EEquipAttributeType.AtkPercent:
                AtkPercent *= 1 + value;
                break;
            case EEquipAttributeType.CritResistRate:
                CritResistRate += value;
                break;
            case EEquipAttributeType.EnhancedDamage:
                EnhancedDamage += value;
                break;
        }
    }
}
