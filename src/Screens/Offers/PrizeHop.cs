using Host;

namespace Marrowfel.UI;

/// <summary>How the prizes of an offer come: they hop into place one after the other.</summary>
static class PrizeHop
{
    const float Pause = 0.08f;
    const float Height = 46;

    /// <param name="cells">The dearest last.</param>
    public static void HopIn(this IEnumerable<ItemCell> cells, AudioManager audio)
    {
        int number = 0;
        foreach (var cell in cells.Where(cell => cell.Node.Active))
        {
            var (node, rest) = (cell.Node, cell.Node.Anchored);
            float start = number * Pause;
            float pitch = AudioManager.Climb(number++);
            Tweens.Sequence()
                .Insert(start, node.AnchorTo(rest with { Y = rest.Y + Height }, 0.12f).Ease(Ease.OutSine))
                .CallAt(start + 0.24f, () => audio.PlayFxOnce(AudioManager.Se_point, pitch: pitch))
                .Insert(start + 0.12f, node.AnchorTo(rest, 0.12f).Ease(Ease.InSine))
                .For(node);
        }
    }
}
