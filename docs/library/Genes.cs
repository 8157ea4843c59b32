using Marrowfel;

namespace Library.Examples;

/// <summary>Buffs: what acts on a unit until it is taken away.</summary>
public sealed class Genes
{
    sealed class Goblin : IGeneUnit
    {
        public Goblin()
        {
            UnitGene = new(this);
        }

        public UnitGene UnitGene { get; }
    }

    [Fact]
    public void A_stunned_unit_cannot_move()
    {
        const int Thunder = 7;
        int stun = (int)EGeneType.BuffterType.xuanyun;
        var genes = GeneManager.instance;
        genes.Init();
        genes.CheckType(typeof(Gene01));
        genes.m_dicBuffStateInfo[stun] = new() { IsForbidMove = 1 };
        genes.m_dicBuffShell[Thunder] = [new() { GeneType = stun }];

        var goblin = new Goblin();
        int buff = genes.AddBuff(Thunder, origin: null, goblin);
        Assert.Equal([EGeneType.EUnitState.EMoveAbility], goblin.UnitGene.GetGene(buff)!.States);

        genes.RemoveGene(buff);
        Assert.False(goblin.UnitGene.HasBuff(EGeneType.BuffterType.xuanyun));
    }
}
