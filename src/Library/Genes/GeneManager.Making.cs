using static Marrowfel.EGeneType;

namespace Marrowfel;

partial class GeneManager
{
    /// <summary>Applies the new gene's rule to those of its group.</summary>
    /// <param name="info">Becomes another row if the gene takes over a time.</param>
    /// <returns>Whether the new gene may come.</returns>
    bool Stack(ref Geneinfo info, List<BaseGene> present, out int stack)
    {
        stack = 1;
        int highest = present.Max(gene => gene.BuffStack);
        switch ((OverlayType)info.BuffStackType)
        {
            case OverlayType.ENone:
            case OverlayType.EDiscardB:
                return false;
            case OverlayType.EReplace:
                stack = highest;
                break;
            case OverlayType.EReplaceAndTimeMax:
                stack = highest;
                info = info with { BuffTime = Math.Max(BaseGene.TimeOf(info), present.Max(gene => gene.BuffTime)) };
                break;
            case OverlayType.ESplitAB:
                stack = highest;
                return true;
            case OverlayType.EEffectMaxAndTimeA:
                foreach (var gene in present)
                {
                    if (!gene.IsMaxEffect(info))
                        return false;
                }
                info = info with { BuffTime = present[^1].BuffTime };
                break;
            default:
                return true;
        }
        foreach (var gene in present)
            RemoveGene(gene.Owner, gene);
        return true;
    }

    BaseGene? CreateGene(Geneinfo geneData, IGeneUnit? origin, IGeneUnit target)
    {
        BaseGene? gene = null;
        if (m_dicPool.TryGetValue(geneData.GeneType, out var idle))
            idle.TryDequeue(out gene);
        gene ??= Activator.CreateInstance(GetClassData(geneData.GeneType)!.Type) as BaseGene;
        if (gene is null)
            return null;
        gene.Init(GenerateBuffId(), geneData, origin, target);
        gene.States.Clear();
        gene.States.AddRange(GetGeneStates(geneData.GeneType));
        return gene;
    }

    public int GenerateBuffId() => ++startBuffId;

    IEnumerable<EUnitState> GetGeneStates(int geneType)
    {
        if (!m_dicBuffStateInfo.TryGetValue(geneType, out var forbids))
            yield break;
        if (forbids.IsForbidMove > 0)
            yield return EUnitState.EMoveAbility;
        if (forbids.IsForbidAttack > 0)
            yield return EUnitState.ENormalAttackAbility;
        if (forbids.IsForbidSkill > 0)
            yield return EUnitState.ESkillAbility;
        if (forbids.IsForbidPagoda > 0)
            yield return EUnitState.EPagodaAbility;
        if (forbids.IsForbidUseProp > 0)
            yield return EUnitState.EUsePropAbility;
    }

    /// <summary>Keeps a gene that no unit has any more for another use.</summary>
    public void RecycleBuff(BaseGene? buff)
    {
        if (buff is null)
            return;
        int kind = (int)buff.BuffType;
        if (!m_dicPool.TryGetValue(kind, out var idle))
            m_dicPool[kind] = idle = [];
        idle.Enqueue(buff);
    }
}
