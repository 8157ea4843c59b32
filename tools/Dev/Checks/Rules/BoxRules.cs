using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Boxes, gifts and recruiting: every draw finds a pool, and every pool gives something.</summary>
public sealed class BoxRules : Rule
{
    /// <summary>Choices are made in single precision, which counts exactly up to here.</summary>
    const int MostWeight = 1 << 24;

    public override void Check(Content content)
    {
        var pools = content.Pools
            .Unique(row => row.ID)
            .Each(row => row.Weight.All(weight => weight >= 0))
            .Each(row => row.Weight.Sum(weight => (long)weight) is > 0 and <= MostWeight);

        content.Boxes
            .Unique(row => row.type)
            .Has(Enum.GetValues<Typeofdraw>(), row => row.type)
            .Parallel("Times", "CaseId")
            .Each(row => row.Times.All(IsRange))
            // Some pool must be left when all numbered draws are over.
            .Each(row => row.Times.Any(range => range.EndsWith("_-1")))
            .Each(row => row.Num >= 1 && row.Points >= 0)
            .Each(row => row.type != Typeofdraw.Singledraw || row.Num == 1)
            .Each(row => row.type != Typeofdraw.tenDraws || row.Num == 10)
            .Refers(row => row.CaseId, pools.Keys(row => row.ID), "pool")
            .Refers(row => [row.CaseIdAdd], pools.Keys(row => row.ID), "pool", where: row => row.CaseIdAdd > 0);

        CheckRecruiting(content, pools);
    }

    static bool IsRange(string text)
    {
        int[] ends = Joined.Numbers(text, 2);
        return ends[0] >= 1 && (ends[1] == -1 || ends[1] >= ends[0]);
    }

    /// <summary>The gate shows heroes and fragments only.</summary>
    static void CheckRecruiting(Content content, Table<EquipContentConfig> pools)
    {
        var used = content.Boxes.Rows
            .Where(row => row.type is Typeofdraw.Singledraw or Typeofdraw.tenDraws)
            .SelectMany(row => row.CaseId.Append(row.CaseIdAdd))
            .ToHashSet();
        pools.Each(row => !used.Contains(row.ID)
            || row.EGoodsType.All(kind => kind is EGoodsType.Role or EGoodsType.RoleFragment));
    }
}
