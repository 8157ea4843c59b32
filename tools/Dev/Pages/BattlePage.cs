using System.Globalization;
using Brast;
using Host;
using Marrowfel;

namespace Dev.Pages;

/// <summary>
/// The battle of a new player; with a number as its subject that stage, from 1, with a drone, a team that is up to it
/// and turrets that fire whenever they can. "20x4" is stage 20 at four times the speed; in "20@1+24+37" the heroes 1,
/// 24 and 37 fight.
/// </summary>
public sealed class BattlePage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        var words = Subject.Split('@');
        var numbers = Numbers(words[0], 'x');
        if (Subject == "")
            return;
        if (numbers.Contains(0))
            throw new ArgumentException($"a stage is 20, 20x4 or 20@1+24+37, not {Subject}");
        var scene = game.Need<SceneManager>();
        var team = new Contenders(game, words.Length == 1 ? [] : [.. Numbers(words[1], '+').Select(Id)]);
        scene.SceneSaveData.PetExist = game.Need<AssetsManager>().PetDataPair.Keys.First();
        scene.SceneSaveData.PetUnlock.Add(scene.SceneSaveData.PetExist);
        scene.IngameCMDChangeLevel(numbers[0]);
        scene.ChangeSceneSpeed(false, numbers.ElementAtOrDefault(1));
        team.KeepUp();
        new Node("gunner").Under(stage.Root).Add(new Gunner { Turrets = game.Need<FortManager>() });
    }

    static int[] Numbers(string text, char between) =>
        [.. text.Split(between).Select(word => int.TryParse(word, CultureInfo.InvariantCulture, out int n) ? n : 0)];

    static string Id(int hero) => (6600000 + hero).ToString(CultureInfo.InvariantCulture);

    sealed class Gunner : Component
    {
        public required FortManager Turrets { get; init; }

        protected override void Update(float dt) => Turrets.Fire();
    }
}
