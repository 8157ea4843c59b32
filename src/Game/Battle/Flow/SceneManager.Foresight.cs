namespace Marrowfel;

// What comes next is drawn beside the game while this stage is fought, so that nobody waits for it.
partial class SceneManager
{
    void DrawNextStage()
    {
        var (chapter, index) = FindStage(Math.Min(SceneSaveData.LevelIndex + 1, maxLevel - 1));
        var row = assetsManager.LevelConfigs[chapter - 1];
        var studio = Studio.Current;
        string scene = assetsManager.LevelScenePair[row.SceneId].Scene;
        studio.Prepare(assetsManager.GetLevelBgPrefabByName(scene));
        string? boss = null;
        foreach (var monster in wave.Of(assetsManager.NodeConfigPair[row.Node][index], row, chapter))
        {
            string skin = assetsManager.MonsterAttributePair[monster.MonsterID].Skin;
            studio.Prepare(assetsManager.GetRolePrefabByName(skin));
            if (assetsManager.MonsterAttributePair[monster.MonsterID].Type == EMonsterType.Boss)
                boss = skin;
        }
        audioManager.PrepareBGM(PlaceMusic.Of(scene, boss));
    }
}
