using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Files that nothing in the game reads, but which have to be there.</summary>
public sealed class FileRules : Rule
{
    public override void Check(Content content)
    {
        content.Table<BadgeConfig>("BadgeConfig.json");
        content.Table<LevelTDropConfig>("LevelTDropConfig.json").Parallel("TDrop", "Weight");
        content.Table<RoleContent>("RoleContent.json").Parallel("Content", "Quantity", "Weight");
        content.Table<GuideEquipConfig>("GuideEquip.json").Unique(row => row.ID);
    }
}
