namespace Marrowfel;

/// <summary>The attributes that a buff of the abyss raises.</summary>
public enum IntensifyType
{
    Hp = 1,
    Def = 2,
    Atk = 3,
    Cirt = 4,
    CritDamage = 5,
    Hit = 6,
    Dodge = 7,
    DamageReduction = 8,
    AtkSpeed = 9,
    HpPercent = 10,
    DefPercent = 11,
    AtkPercent = 12,
    CritResistRate = 13,
    EnhancedDamage = 14,
    Recover = 15,
    WeaponAtk = 16,
}
