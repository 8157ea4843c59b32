using System.Globalization;

namespace Marrowfel;

/// <summary>The monsters of a stage: what they are, how strong, and where they stand.</summary>
sealed class Wave(AssetsManager assets)
{
    const int Normal = 1;
    const int Boss = 2;

    readonly int dropBase = Constant(assets, "30");
    readonly int strengthBase = Constant(assets, "31");
    readonly int bossStrengthBase = Constant(assets, "32");

    /// <summary>All monsters of a stage of the campaign.</summary>
    /// <param name="number">The chapter's number; beyond the tables it is higher than its row's.</param>
    /// <param name="isPractice">
    /// All are dummies, and drop what plain monsters do: nobody shall live from a boss that can't win.
    /// </param>
    public List<MonsterConfig> Of(NodeConfig stage, LevelConfig chapter, int number, bool isPractice = false)
    {
        var layout = assets.MonsterPoints[stage.MonsterNumber - 1];
        var monsters = new List<MonsterConfig>(stage.MonsterNumber);
        for (int i = 0; i < stage.MonsterNumber; i++)
            monsters.Add(new MonsterConfig
            {
                MonsterID = MonsterID(stage, chapter, i),
                Level = chapter.Level,
                MonsterStrength = Strength(stage.MonsterType[i] == Normal ? strengthBase : bossStrengthBase, number),
                InitialPos = [layout.InitialPos[2 * i], layout.InitialPos[2 * i + 1]],
                DropOdds = layout.DropOdds[i],
                DropItem = isPractice ? ChapterDrop(number) : DropItem(stage, chapter, number, i),
            });
        return monsters;
    }

    string MonsterID(NodeConfig stage, LevelConfig chapter, int i)
    {
        if (stage.MonsterType[i] == Boss)
            return chapter.BossId;
        var scene = assets.LevelScenePair[chapter.SceneId];
        var kinds = stage.MonsterType[i] == Normal ? scene.MonsterId : scene.BoxMonster;
        return kinds[stage.MonsterIdOff[i]];
    }

    string DropItem(NodeConfig stage, LevelConfig chapter, int number, int i) => stage.MonsterType[i] switch
    {
        Boss => Constant(assets, "33").ToString(CultureInfo.InvariantCulture),
        Normal => ChapterDrop(number),
        _ => chapter.DropItemBoss,
    };

    /// <summary>Chapters beyond the tables are as those at their end.</summary>
    string ChapterDrop(int number)
    {
        string id = (dropBase + number).ToString(CultureInfo.InvariantCulture);
        return assets.MonsterDropPoolPair.ContainsKey(id) ? id : assets.MonsterDropPoolPair.Keys.Last();
    }

    int Strength(int first, int number)
    {
        int id = first + number;
        return assets.MonsterStrengthPair.ContainsKey(id) ? id : assets.MonsterStrengthPair.Keys.Last();
    }

    static int Constant(AssetsManager assets, string id) => (int)assets.ConstantConfigPair[id].value;
}
