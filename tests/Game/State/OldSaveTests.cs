using Brast;
using Marrowfel;

namespace Game.Tests.State;

/// <summary>Saves of a version whose tables were others.</summary>
public sealed class OldSaveTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("marrowfel-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_game_starts_with_heroes_and_turrets_that_it_no_longer_has()
    {
        Play(scope =>
        {
            var scene = scope.Need<SceneManager>();
            scene.SceneSaveData.RoleUnlock = ["6600001", "../6600099", "6600002"];
            scene.SceneSaveData.RoleExist = ["6600001", "../6600099", "-1"];
            scene.SceneSaveData.PetExist = "9";
            scene.SaveData();
            var heroes = scope.Need<RoleDataManager>();
            heroes.RoleFormationSaveData.FormationMap = new() { ["../6600099"] = 0, ["6600001"] = 1 };
            scope.Need<StorageSystem>().CommitData("RoleFormationSaveDataPath", heroes.RoleFormationSaveData);
            var fort = scope.Need<FortManager>();
            (fort.fortSaveData.fortID, fort.fortSaveData.fortIDs) = (999, [999, 102]);
            fort.SaveData();
        });
        Play(scope =>
        {
            var scene = scope.Need<SceneManager>().SceneSaveData;
            Assert.Equal(["6600001", "6600002"], scene.RoleUnlock);
            Assert.Equal(["6600001", "-1", "-1"], scene.RoleExist);
            Assert.Equal("", scene.PetExist);
            Assert.Equal(["6600001"], scope.Need<RoleDataManager>().RoleFormationSaveData.FormationMap.Keys);
            var fort = scope.Need<FortManager>().fortSaveData;
            Assert.Equal(102, fort.fortID);
            Assert.Equal([102], fort.fortIDs);
        });
    }

    [Fact]
    public void Breakthroughs_that_are_new_in_the_table_join_the_record()
    {
        Play(scope =>
        {
            var fort = scope.Need<FortManager>();
            fort.fortSaveData.fortForLevel = 75;
            fort.fortSaveData.breakThroughs = new() { [15] = true, [50] = true, [60] = true, [100] = false };
            fort.fortSaveData.Quality = 3;
            fort.SaveData();
        });
        Play(scope =>
        {
            var fort = scope.Need<FortManager>();
            // The one at 30 is behind the player, the one at 75 is due, and 60 is none any more.
            Assert.Equal((50, 75, 100), (fort.LastCostLevel(), fort.NextCostLevel(), fort.fortSaveData.NextLevel()));
            fort.fortSaveData.AddQuality();
            Assert.Equal((75, 100, 130), (fort.LastCostLevel(), fort.NextCostLevel(), fort.fortSaveData.NextLevel()));
        });
    }

    void Play(Action<ILifeScope> act)
    {
        using var run = new GameRun(folder);
        act(run.Load());
        Assert.Empty(run.Errors);
    }
}
