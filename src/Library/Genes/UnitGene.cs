using System.Runtime.InteropServices;
using Host;

namespace Marrowfel;

/// <summary>Whoever can have genes. Without a container there are none.</summary>
public interface IGeneUnit
{
    UnitGene? UnitGene { get; }
}

/// <summary>All genes of a unit. They come through <see cref="GeneManager"/>.</summary>
public sealed class UnitGene(IGeneUnit master)
{
    readonly Dictionary<int, BaseGene> m_dicBuff = [];
    readonly Dictionary<int, List<BaseGene>> m_dicBuffGroup = [];

    /// <summary>What is walked in a frame, while genes come and go.</summary>
    readonly List<BaseGene> m_lstTemps = [];

    public IGeneUnit Master { get; } = master;

    public BaseGene? GetGene(int uid) => m_dicBuff.TryGetValue(uid, out var gene) && !gene.IsEnd ? gene : null;

    public bool HasBuff(params EGeneType.BuffterType[] eBuffTypes) =>
        m_dicBuff.Values.Any(gene => !gene.IsEnd && eBuffTypes.Contains(gene.BuffType));

    public List<BaseGene> GetBuffList(EGeneType.BuffterType eBuffType) => FindLive(gene => gene.BuffType == eBuffType);

    /// <summary>In the order in which they came.</summary>
    public List<BaseGene> GetBuffListByGroupId(int buffGroupId) =>
        m_dicBuffGroup.TryGetValue(buffGroupId, out var group) ? group.FindAll(gene => !gene.IsEnd) : [];

    /// <summary>Whether there are genes that a new one has to do with, and which.</summary>
    public bool CanStackGeneInfo(Geneinfo buffInfo, out List<BaseGene> buffs)
    {
        buffs = GetBuffListByGroupId(buffInfo.GroupId);
        return buffs.Count > 0;
    }

    List<BaseGene> FindLive(Func<BaseGene, bool> isWanted) =>
        [.. m_dicBuff.Values.Where(gene => !gene.IsEnd && isWanted(gene))];

    public void AddBuff(BaseGene buff)
    {
        m_dicBuff.Add(buff.Uid, buff);
        ref var group = ref CollectionsMarshal.GetValueRefOrAddDefault(m_dicBuffGroup, buff.GroupId, out _);
        group ??= ListPool<BaseGene>.Get();
        if (group.Contains(buff))
            Log.Warning("[程序]: UnitBuff.AddBuff 逻辑漏洞, 理论上不该出现!");
        else
            group.Add(buff);
    }

    /// <summary>The unit calls this every frame. Genes that have ended leave here.</summary>
    public void OnLogicFrame()
    {
        m_lstTemps.Clear();
        m_lstTemps.AddRange(m_dicBuff.Values);
        foreach (var gene in m_lstTemps)
        {
            if (gene.IsEnd)
                Remove(gene);
            else
                gene.OnLogicFrame();
        }
    }

    /// <summary>Lets a gene go that has ended.</summary>
    public void Remove(BaseGene buff)
    {
        if (!buff.IsEnd || !m_dicBuff.Remove(buff.Uid))
            return;
        var group = m_dicBuffGroup[buff.GroupId];
        group.Remove(buff);
        if (group.Count == 0)
        {
            m_dicBuffGroup.Remove(buff.GroupId);
            ListPool<BaseGene>.Recycle(group);
        }
        GeneManager.instance.RecycleBuff(buff);
    }

    /// <summary>Ends the buffs to which genes of a row belong.</summary>
    public void RemoveByResId(int nResId) => EndBuffs(gene => gene.BuffId == nResId);

    public void StopPassiveBuff() => EndBuffs(gene => gene.IsPassive);

    public void OnDeath() => StopPassiveBuff();

    /// <summary>What ended with the unit's death doesn't come back by itself: add it again.</summary>
    public void OnRevive()
    {
    }

    /// <summary>Genes begin when they are added, the passive ones too.</summary>
    public void StartPassiveBuff()
    {
    }

    /// <summary>Keeps everything; <see cref="Clear"/> forgets it.</summary>
    public void Reset()
    {
    }

    void EndBuffs(Func<BaseGene, bool> isMeant)
    {
        foreach (var gene in FindLive(isMeant))
            GeneManager.instance.RemoveGene(gene.Uid);
    }

    /// <summary>Forgets all genes, without ending them.</summary>
    public void Clear()
    {
        m_dicBuff.Clear();
        m_dicBuffGroup.Clear();
        m_lstTemps.Clear();
    }
}
