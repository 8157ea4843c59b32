using Marrowfel;
using static Marrowfel.EGeneType;

namespace Library.Tests.Genes;

public sealed class GeneTests
{
    const int Kind = (int)BuffterType.xuanyun;
    const int Group = 7;

    readonly GeneManager manager = GeneManager.instance;
    readonly Unit unit = new();

    public GeneTests()
    {
        manager.Init();
        manager.CheckType(typeof(Gene01));
    }

    sealed class Unit : IGeneUnit
    {
        public Unit()
        {
            UnitGene = new(this);
        }

        public UnitGene UnitGene { get; }
    }

    static Geneinfo Row(OverlayType rule, int time = 10) =>
        new() { GeneType = Kind, GroupId = Group, BuffStackType = (int)rule, BuffTime = time };

    /// <summary>There is one of stack 3 and time 50 already.</summary>
    [Theory]
    [InlineData(OverlayType.ENone, 10, "3×50")]
    [InlineData(OverlayType.EDiscardB, 10, "3×50")]
    [InlineData(OverlayType.EReplace, 10, "3×10")]
    [InlineData(OverlayType.EReplaceAndTimeMax, 30, "3×50")]
    [InlineData(OverlayType.EReplaceAndTimeMax, -1, "3×2147483647")]
    [InlineData(OverlayType.ESplitAB, 10, "3×50 3×10")]
    [InlineData(OverlayType.EEffectMaxAndTimeA, 10, "1×50")]
    [InlineData((OverlayType)99, 10, "3×50 1×10")]
    public void Genes_of_a_group_stack_by_their_rule(OverlayType rule, int time, string genes)
    {
        int old = manager.AddGene(Row(OverlayType.ENone, 50), null, unit);
        manager.GetGene(old)!.SetStack(3);
        var row = Row(rule, time);
        int uid = manager.AddGene(row, null, unit);
        var live = unit.UnitGene.GetBuffListByGroupId(Group);
        Assert.Equal(genes, string.Join(" ", live.Select(gene => $"{gene.BuffStack}×{gene.BuffTime}")));
        Assert.Equal(uid > 0, live.Exists(gene => gene.Uid == uid));
        Assert.Equal(time, row.BuffTime);
    }

    [Fact]
    public void A_buff_ends_whole_and_its_genes_serve_again()
    {
        manager.m_dicBuffShell[4] = [Row(OverlayType.ESplitAB), Row(OverlayType.ESplitAB)];
        int uid = manager.AddBuff(4, null, unit);
        var genes = unit.UnitGene.GetBuffList(BuffterType.xuanyun);
        Assert.Equal([uid, uid + 1], genes.Select(gene => gene.Uid));
        Assert.True(manager.RemoveGene(uid + 1));
        Assert.False(manager.RemoveGene(uid));
        Assert.False(unit.UnitGene.HasBuff(BuffterType.xuanyun));

        unit.UnitGene.OnLogicFrame();
        int next = manager.AddBuff(4, null, unit);
        Assert.Same(genes[0], manager.GetGene(next));
        Assert.Equal(-1, manager.AddBuff(5, null, unit));
    }

    [Fact]
    public void A_gene_without_a_buff_is_ended_by_itself()
    {
        int uid = manager.AddGene(Row(OverlayType.ENone), null, unit);
        Assert.False(manager.RemoveGene(uid));
        Assert.True(manager.RemoveGene(unit, manager.GetGene(uid)));
        Assert.Null(unit.UnitGene.GetGene(uid));
    }
}
