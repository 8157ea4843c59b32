using Art;
using Host;

namespace Dev.Pages;

/// <summary>Every way to go down, shown by the hero that the subject names.</summary>
public sealed class FallsPage : Page
{
    static readonly float[] Moments = [0.1f, 0.2f, 0.3f, 0.4f, 0.5f, 0.58f, 0.7f, 0.94f];

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        var hero = Heroes.All.First(hero => Subject == "" || hero.Name == Subject);
        foreach (var fall in Enum.GetValues<Fall>())
        {
            var figure = Heroes.Make(hero with { Manner = hero.Manner with { Fall = fall } });
            for (int i = 0; i < Moments.Length; i++)
                meadow.At(
                    figure, "die", Moments[i], (i % 4 - 1.5f) * 264, 760 - (int)fall * 372 - i / 4 * 182, 0.62f);
        }
        meadow.Make();
    }
}
