using Host;

namespace Marrowfel.UI;

/// <summary>
/// Lists over the reels what a spin by hand has brought. The fight above stays in sight, and the next spin may begin.
/// </summary>
public sealed class Haul : Component
{
    /// <summary>Seconds for which the reels themselves are seen, and then the list.</summary>
    const float Delay = 0.7f;
    const float ReadingTime = 2.6f;

    const float Width = 904;
    const float CellSize = 190;
    const float Gap = 24;

    Tween? show;

    public required Node Plate { get; init; }
    public required PrizeRow Prizes { get; init; }

    public static Haul In(Node parent, float x, float y)
    {
        var plate = parent.Glass(x, y, Width, 236).Node;
        var prizes = PrizeRow.In(plate, 0, 0, CellSize, Gap);
        plate.Active = false;
        return parent.Add(new Haul { Plate = plate, Prizes = prizes });
    }

    public void Show(IReadOnlyList<Winnings.Gain> gains, AssetsManager assets)
    {
        Prizes.Show([.. gains.Select(gain => assets.Look((int)gain.Item, $"{gain.Amount}"))]);
        Prizes.Node.Scale = new(MathF.Min(1, (Width - Gap) / (gains.Count * (CellSize + Gap))));
        Plate.Alpha = 1;
        Plate.Scale = new(0.8f);
        show = Tweens.Sequence()
            .Wait(Delay)
            .Call(() => Plate.Active = true)
            .Append(Plate.ScaleTo(1, 0.25f).Ease(Ease.OutBack))
            .Wait(ReadingTime)
            .Append(Plate.FadeTo(0, 0.2f))
            .Then(Hide);
    }

    public void Hide()
    {
        show?.Kill();
        Plate.Active = false;
    }
}
