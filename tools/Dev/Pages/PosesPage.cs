using Art;
using Host;

namespace Dev.Pages;

/// <summary>The moves of a hero, and every stroke of its weapon, at several moments.</summary>
public class PosesPage : Page
{
    static readonly string[] Moves = ["idle", "walk", "run", "hit", "cheer"];

    protected virtual string Id => "6600001";

    protected virtual Stroke[] Strokes =>
        [Stroke.Slash, Stroke.Chop, Stroke.Sweep, Stroke.Thrust, Stroke.Whirl];

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        var hero = Heroes.Find(Id);
        var figure = Heroes.Make(hero);
        int row = 0;
        foreach (string clip in Moves)
            Strip(figure, clip);
        foreach (var stroke in Strokes)
            Strip(Heroes.Make(hero with { Manner = new Manner { Attacks = [stroke, stroke] } }), "attack2");
        meadow.Make();

        void Strip(Figure figure, string clip) => meadow.Strip(figure, clip, 8, -470, 790 - row++ * 187, 132, 0.52f);
    }
}

public sealed class PistolPosesPage : PosesPage
{
    protected override string Id => "6600006";

    protected override Stroke[] Strokes =>
        [Stroke.Aim, Stroke.Hip, Stroke.Pour, Stroke.Kneel, Stroke.Beat];
}

public sealed class RiflePosesPage : PosesPage
{
    protected override string Id => "6600011";

    protected override Stroke[] Strokes =>
        [Stroke.Aim, Stroke.Hip, Stroke.Pour, Stroke.Kneel, Stroke.Beat];
}
