namespace Marrowfel;

/// <summary>What genes are, how they stack and what they forbid.</summary>
public static class EGeneType
{
    /// <summary>The kind of a gene.</summary>
    public enum BuffterType
    {
        /// <summary>Stunned.</summary>
        xuanyun = 0,
    }

    /// <summary>What happens when a unit has genes of the group already.</summary>
    public enum OverlayType
    {
        /// <summary>The new one doesn't come.</summary>
        ENone = 0,

        /// <summary>The new one takes their place and their stack.</summary>
        EReplace = 1,

        /// <summary>The same, and it lasts as long as the longest.</summary>
        EReplaceAndTimeMax = 2,

        /// <summary>All stay side by side.</summary>
        ESplitAB = 3,

        /// <summary>The new one comes only if it is the stronger one, and keeps the old one's time.</summary>
        EEffectMaxAndTimeA = 4,

        /// <summary>The new one doesn't come.</summary>
        EDiscardB = 5,
    }

    /// <summary>What a unit can do, unless a gene forbids it.</summary>
    [Flags]
    public enum EUnitState
    {
        EMoveAbility = 1,
        ENormalAttackAbility = 2,
        ESkillAbility = 4,
        EPagodaAbility = 8,
        EUsePropAbility = 16,
    }
}
