namespace Marrowfel;

// What comes next is drawn beside the game while this stage is fought, so that nobody waits for it.
partial class SceneManager
{
    void DrawNextStage()
    {
        var (chapter, index) = assetsManager.FindStage(SceneSaveData.LevelIndex + 1);
        var studio = Studio.Current;
        string scene = assetsManager.LevelScenePair[chapter.SceneId].Scene;
        studio.Prepare(assetsManager.GetLevelBgPrefabByName(scene));
        string? boss = null;
        foreach (var monster in wave.Of(assetsManager.NodeConfigPair[chapter.Node][index], chapter, chapter.chapter))
        {
            string skin = assetsManager.MonsterAttributePair[monster.MonsterID].Skin;
            studio.Prepare(assetsManager.GetRolePrefabByName(skin));
            if (assetsManager.MonsterAttributePair[monster.MonsterID].Type == EMonsterType.Boss)
                boss = skin;
        }
        audioManager.PrepareBGM(PlaceMusic.Of(scene, boss));
    }
}
