using System.Globalization;
using Host;

namespace Marrowfel.UI;

/// <summary>A floor that the tower has ahead, as a step of a stair: its number and what it gives.</summary>
public sealed class FloorStep : Component
{
    const float Width = 306;

    public required Label Number { get; init; }
    public required PrizeRow Prizes { get; init; }

    public static FloorStep In(Node parent, float x, float y)
    {
        var step = parent.Glass(x, y, Width, 92).Node;
        return step.Add(new FloorStep
        {
            Number = step.Title(-108, 0, 84, 36),
            Prizes = PrizeRow.In(step, 40, 0, 68, 4),
        });
    }

    /// <param name="floor">Counted from 1.</param>
    public void Show(int floor, IEnumerable<RewardData> prizes, AssetsManager assets)
    {
        Number.Text = floor.ToString(CultureInfo.InvariantCulture);
        Prizes.Show(prizes, assets);
    }
}
