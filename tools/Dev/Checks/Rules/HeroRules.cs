using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Heroes, their levels, breaks and stars, and the drone.</summary>
public sealed class HeroRules : Rule
{
    const string LentHero = "6600016";

    public override void Check(Content content)
    {
        var art = content.Catalogue;
        var fragments = content.Items.Rows
            .Select(row => row.ItemId)
            .Where(id => $"{(EDropItemType)id}".StartsWith("RoleFragment"));
        var heroes = content.Heroes
            .Unique(row => row.ID)
            .Has([LentHero], row => row.ID)
            .Each(row => int.Parse(row.ID).ToString() == row.ID)
            .Refers(row => [row.IconID, row.ProfessionIcon], art.RoleSpritePair.Keys, "hero sprite")
            .Refers(row => [row.Skin_ID], art.SkeletonAssetWithName.Keys, "figure")
            .Unique(row => row.Pieces_id)
            .Refers(row => [row.Pieces_id], fragments, "fragment")
            .Each(row => row.Pieces_num >= 1 && row.SalvagePieces >= 1)
            // One icon flies for each point.
            .Each(row => row.guide_num >= 1 && row.guide_num <= 20)
            .Each(row => row.Atk > 0 && row.Def >= 0 && row.Hp > 0)
            .Each(row => row.Atk_num >= 1 && row.Atk_range >= 1 && row.AtkCD > 0)
            .Each(row => row.Atk_Speed > 0 && row.Move_Speed > 0)
            .Each(row => row.hero_ues != ERoleType.All);

        var levels = content.HeroLevels
            .Counted(row => row.ID)
            .Rising(row => row.coefficient);
        int top = levels.Rows.Count;
        levels.Each(row => row.Levelup_cost >= 1 || row.ID == top);
        if (top < 50)
            levels.Fault($"{top} levels are fewer than the steps of equipment need");

        content.Table<RoleStart>("RoleStart.json")
            .Has([1], row => row.ID)
            .Counted(row => row.ID)
            .Each(row => row.ShardNub >= 1);
        CheckBreaks(content, heroes, top);

        content.Table<PetData>("PetData.json")
            .Has([EPetType.RolePet], row => row.pet_ues)
            .Unique(row => row.ID)
            .Each(row => row.Atk_num == 1)
            .Each(row => row.Atk_gown_cf > 0 && row.Atk_range >= 1);
    }

    /// <summary>All heroes share one schedule, because they swap levels; its last row only marks the end.</summary>
    static void CheckBreaks(Content content, Table<RoleData> heroes, int top)
    {
        var breaks = content.Table<RoleBreak>("RoleBreak.json")
            .Has(heroes.Keys(row => row.ID), row => row.ID)
            .Refers(row => [row.ID], heroes.Keys(row => row.ID), "hero")
            .Parallel("SkillType", "SkillValue")
            .Each(row => row.IsSkill == 0 || row.SkillType.Length >= 1)
            .Each(row => row.LevelLimit == top ? row.DusCost == 0 : row.DusCost >= 1);
        (int, int, int)[]? schedule = null;
        foreach (var hero in breaks.Rows.GroupBy(row => row.ID))
        {
            var own = hero.Select(row => (row.Quality, row.LevelLimit, row.DusCost)).ToArray();
            schedule ??= own;
            bool isRising = own.Zip(own.Skip(1)).All(pair => pair.First.LevelLimit < pair.Second.LevelLimit);
            if (!own.Select(row => row.Quality).SequenceEqual(Enumerable.Range(1, own.Length)))
                breaks.Fault($"Quality: the breaks of hero {hero.Key} aren't counted from 1");
            if (!isRising || own[^1].LevelLimit != top)
                breaks.Fault($"LevelLimit: the breaks of hero {hero.Key} don't rise to level {top}");
            if (!own.SequenceEqual(schedule))
                breaks.Fault($"LevelLimit, DusCost: hero {hero.Key} has other breaks than the first one");
        }
    }
}
