using Art;

namespace Marrowfel;

/// <summary>How all monsters, bosses and chests attack. Each has the name of its figure.</summary>
public static class AttackModes
{
    const string Muzzle = "muzzle";

    /// <summary>Families that attack from afar: they spit spores, needles, seeds and cold fire.</summary>
    public static readonly IReadOnlyList<Family> Throwers = [Family.Toadstool, Family.Cactus, Family.Plant, Family.Ghost];

    public static IEnumerable<EnemyAtkModConfig> All =>
    [
        .. Monsters.All.Select(monster => Mode(monster.Name, Throwers.Contains(monster.Family) ? "shoot" : "attack")),
        .. Bosses.All.Select(boss => Mode(boss.Name, "attack", "slam", "shoot")),
        .. Chests.All.Select(chest => Mode(chest.Name, "attack")),
    ];

    static EnemyAtkModConfig Mode(string name, params string[] clips) => new()
    {
        Name = name,
        AnimName = clips,
        BulletAnchor = Muzzle,
    };
}
