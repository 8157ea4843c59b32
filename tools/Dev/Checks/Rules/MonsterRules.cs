using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Monsters and how strong they are.</summary>
public sealed class MonsterRules : Rule
{
    public override void Check(Content content)
    {
        content.Monsters
            .Unique(row => row.ID)
            .Has([EMonsterType.Normal, EMonsterType.Boss, EMonsterType.Box], row => row.Type)
            // Others are never met at random.
            .Each(row => row.ID[0] != '0' && row.ID.All(char.IsAsciiDigit))
            .Refers(row => [row.Atk_mod], content.Catalogue.AllEnemyAtkModPair.Keys, "attack")
            .Each(row => row.Atk_num >= 1 && row.Atk_range >= 1 && row.AtkCD > 0)
            .Each(row => row.Atk_Speed > 0 && row.Move_Speed > 0 && row.Size > 0)
            .Each(row => row.Atk_coefficient >= 0 && row.Hp_coefficient > 0);
        CheckStrengths(content, "");
        CheckStrengths(content, "_B");
    }

    /// <summary>The five files are one table. Chapters beyond its end take its highest row, for all monsters.</summary>
    static void CheckStrengths(Content content, string group)
    {
        var all = new Dictionary<int, MonsterStrength>();
        foreach (var table in content.Strengths(group))
            table
                .Explain(row => all.TryAdd(row.ID, row) ? null : $"ID: another row of the five files has {row.ID}, too")
                .Each(row => row.Atk > 0 && row.Def >= 0 && row.Hp > 0)
                .Each(row => row.Hit > row.Dodge);
        int bosses = (int)content.Constant("32");
        int chapters = content.Chapters;
        var wanted = Enumerable.Range(1, chapters).SelectMany(chapter =>
            new[] { (int)content.Constant("31") + chapter, bosses + chapter });
        foreach (int missing in wanted.Where(id => !all.ContainsKey(id)))
            content.Strengths(group).First().Fault($"ID: the row {missing} is missing in all five files");
        if (all.Count > 0 && all.Keys.Max() != bosses + chapters)
            content.Strengths(group).Last().Fault($"ID: the last boss, {bosses + chapters}, must have the highest");
    }
}
