using Utility;

namespace Marrowfel;

/// <summary>
/// How far the gear of a hero could be raised now, piece by piece or all pieces together. The level that breaks a
/// limit is a step of its own, and no piece outgrows the turret.
/// </summary>
public sealed class EquipPlan(
    RoleSaveData hero, IReadOnlyDictionary<EEquipType, List<EquipLevelData>> curves, int top, int turretLevel,
    BigNum stones)
{
    /// <summary>All pieces, in the order in which they share the stones.</summary>
    public static IReadOnlyList<EEquipType> Pieces { get; } = [EEquipType.Weapon, EEquipType.Head, EEquipType.Body];

    public int Level(EEquipType slot) => hero.EquipLevel[slot];

    public bool IsTop(EEquipType slot) => Level(slot) >= top;

    public bool IsCapped(EEquipType slot) => Level(slot) >= turretLevel;

    public bool IsBreak(EEquipType slot) => !IsTop(slot) && BreakCost(slot, Level(slot)) > 0;

    /// <summary>The stones for one more level of every piece.</summary>
    public int NextLevels => Pieces.Sum(slot => Price(slot, Level(slot)));

    /// <summary>For one piece that may take all stones.</summary>
    public LevelOffer Offer(EEquipType slot) => Offer(slot, Limit(slot));

    /// <summary>For all pieces together: they take turns, level by level.</summary>
    public Dictionary<EEquipType, LevelOffer> OfferAll()
    {
        var reached = Pieces.ToDictionary(slot => slot, Level);
        long spent = 0;
        bool goesOn = true;
        while (goesOn)
        {
            goesOn = false;
            foreach (var slot in Pieces)
            {
                long sum = spent + Price(slot, reached[slot]);
                if (reached[slot] >= Limit(slot) || stones < new BigNum(sum, 0))
                    continue;
                reached[slot]++;
                spent = sum;
                goesOn = true;
            }
        }
        return Pieces.ToDictionary(slot => slot, slot => Offer(slot, reached[slot]));
    }

    LevelOffer Offer(EEquipType slot, int limit) =>
        LevelOffer.Make(Level(slot), limit, level => Price(slot, level), stones);

    int Limit(EEquipType slot)
    {
        int limit = Level(slot) + 1;
        while (!IsBreak(slot) && limit < top && BreakCost(slot, limit) == 0)
            limit++;
        return Math.Min(Math.Min(limit, top), turretLevel);
    }

    int BreakCost(EEquipType slot, int level) => curves[slot][level - 1].BreakCost;

    int Price(EEquipType slot, int level) =>
        curves[slot].ElementAtOrDefault(level - 1) is { } row ? row.strengthenCost + row.BreakCost : 0;
}
