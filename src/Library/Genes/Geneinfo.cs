namespace Marrowfel;

/// <summary>Describes a gene. A buff is a list of such rows.</summary>
public sealed record Geneinfo
{
    public int Id { get; init; }

    /// <summary>Genes of one group stack on a unit.</summary>
    public int GroupId { get; init; }

    /// <summary>Below 0 without end.</summary>
    public int BuffTime { get; init; }

    /// <summary>A <see cref="EGeneType.BuffterType"/>.</summary>
    public int GeneType { get; init; }

    /// <summary>An <see cref="EGeneType.OverlayType"/>.</summary>
    public int BuffStackType { get; init; }

    public List<int> valuesourcetypeList { get; init; } = [];
}

/// <summary>Copies of rows, for whoever changes one.</summary>
public static class BuffInfoExtensions
{
    public static bool IsValid(this Geneinfo buffInfo) => true;

    public static Geneinfo Clone(this Geneinfo buffInfo) =>
        buffInfo with { valuesourcetypeList = [.. buffInfo.valuesourcetypeList] };
}

/// <summary>What genes of a kind forbid their unit; above 0 stands for yes.</summary>
public sealed record Buffstateinfo
{
    /// <summary>A <see cref="EGeneType.BuffterType"/>.</summary>
    public int Id { get; init; }

    public int IsForbidMove { get; init; }

    public int IsForbidAttack { get; init; }

    public int IsForbidSkill { get; init; }

    public int IsForbidPagoda { get; init; }

    public int IsForbidUseProp { get; init; }
}
