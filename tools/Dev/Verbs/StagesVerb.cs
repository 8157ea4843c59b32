using System.Globalization;
using Brast;
using Host;
using Marrowfel;

namespace Dev.Verbs;

/// <summary>
/// Plays stage after stage of the real game without a display, as fast as it goes, with a team that keeps up with the
/// chapters. The same seed gives the same result.
/// </summary>
public sealed class StagesVerb : Verb
{
    const float FrameTime = 1 / 60f;

    /// <summary>Seconds in which any stage is over, won or lost.</summary>
    const float Patience = 60;

    readonly List<string> errors = [];
    readonly Dictionary<int, List<Outcome>> outcomes = [];

    public override string Help =>
        "[--stages 200] [--from 1] [--seed 1] [--speed 1]: plays the battle without a display, with times";

    public override int Run(Arguments arguments)
    {
        Log.Written += Collect;
        var stage = new Stage();
        stage.Resize(270, 480);
        GamePage.StartGame();
        App.Current.Random = new Random((int)arguments.Number("seed", 1));
        var game = GamePage.Load(stage);
        var scene = game.Need<SceneManager>();
        var team = new Contenders(game);
        scene.IngameCMDChangeLevel((int)arguments.Number("from", 1));
        scene.ChangeSceneSpeed(false, arguments.Number("speed", 1));
        int stages = (int)arguments.Number("stages", 200);
        for (int i = 0; i < stages; i++)
        {
            team.KeepUp();
            Fight(stage, game);
        }
        Print(scene);
        App.Current.Quit();
        return errors.Count == 0 ? 0 : 1;
    }

    /// <summary>Plays until the stage is won or lost. The turrets fire whenever they can.</summary>
    void Fight(Stage stage, ILifeScope game)
    {
        var scene = game.Need<SceneManager>();
        var turrets = game.Need<FortManager>();
        int level = scene.Level.Value;
        int place = scene.SceneSaveData.ChapterIndex;
        float time = 0;
        float fought = 0;
        while (scene.Level.Value == level && !scene.SceneSaveData.reopen)
        {
            turrets.Fire();
            stage.Step(FrameTime);
            time += FrameTime;
            if (scene.SceneState.Value == ESceneState.Fighting)
                fought += FrameTime;
            if (time < Patience)
                continue;
            errors.Add($"stage {level + 1} isn't over after {Patience} s: {scene.SceneState.Value}");
            scene.RestartBattle();
            break;
        }
        bool isWon = !scene.SceneSaveData.reopen;
        if (!outcomes.TryGetValue(place, out var all))
            outcomes.Add(place, all = []);
        all.Add(new Outcome(time, fought, isWon));
        if (!isWon)
            scene.RestartChallenge();
    }

    void Print(SceneManager scene)
    {
        Console.WriteLine("place in its chapter, stages, lost, seconds, of them fighting, longest");
        foreach (var (place, all) in outcomes.OrderBy(pair => pair.Key))
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{place + 1,5} {all.Count,5} {all.Count(one => !one.IsWon),5} {all.Average(one => one.Seconds),7:0.0}"
                + $" {all.Average(one => one.Fought),7:0.0} {all.Max(one => one.Seconds),7:0.0}"));
        float seconds = outcomes.Values.Sum(all => all.Sum(one => one.Seconds));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"stage {scene.Level.Value + 1} after {seconds / 60:0.00} minutes, {errors.Count} errors"));
        foreach (string error in errors.Distinct())
            Console.WriteLine(error);
    }

    void Collect(string text, string stack, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception)
            errors.Add($"{text}\n{stack}");
    }

    readonly record struct Outcome(float Seconds, float Fought, bool IsWon);
}
