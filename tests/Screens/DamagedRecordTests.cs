using Brast;
using Marrowfel;

namespace Screens.Tests;

public sealed class DamagedRecordTests
{
    [Fact]
    public void A_screen_that_cannot_open_because_of_a_record_is_helped_by_the_one_before()
    {
        var folder = Directory.CreateTempSubdirectory("marrowfel-");
        var records = new RecordFolder(Path.Combine(folder.FullName, "SaveData"));
        records.Write(new()
        {
            [TutorialManager.SavePath] = TutorialSaveData.Finished.ToJson(),
            [SceneManager.SavePath] = new SceneSaveData { LevelIndex = 12, Chapter = 2, ChapterIndex = 2 }.ToJson(),
        });
        records.Write(new()
        {
            [SceneManager.SavePath] = new SceneSaveData { LevelIndex = 13, Chapter = 2, ChapterIndex = -1 }.ToJson(),
        });
        using (var run = new GameRun(folder.FullName))
            Assert.Equal(12, run.Load().Need<SceneManager>().Level.Value);
        var aside = Assert.Single(folder.GetFiles("*.damaged-*", SearchOption.AllDirectories));
        Assert.StartsWith(SceneManager.SavePath, aside.Name);
        folder.Delete(recursive: true);
    }
}
