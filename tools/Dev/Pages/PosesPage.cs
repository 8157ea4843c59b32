using Art;
using Host;

namespace Dev.Pages;

/// <summary>Every clip of a hero at several moments.</summary>
public class PosesPage : Page
{
    const int Moments = 8;
    static readonly string[] Clips = ["idle", "walk", "run", "hit", "die", "cheer", "attack", "attack2", "bigat"];

    protected virtual string Id => "6600001";

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        var figure = Heroes.Make(Heroes.Find(Id));
        for (int row = 0; row < Clips.Length; row++)
            for (int i = 0; i < Moments; i++)
            {
                var puppet = meadow.Put(figure, (i - (Moments - 1) / 2f) * 132 - 8, 780 - row * 208, 0.56f);
                puppet.Play(Clips[row], loop: false, mix: 0);
                puppet.Time = puppet.LengthOf(Clips[row]) * i / (Moments - 1);
                puppet.Speed = 0;
            }
        meadow.Make();
    }
}

public sealed class PistolPosesPage : PosesPage
{
    protected override string Id => "6600006";
}

public sealed class RiflePosesPage : PosesPage
{
    protected override string Id => "6600011";
}
