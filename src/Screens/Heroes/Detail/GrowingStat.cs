using System.Numerics;
using Art;
using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>A value that counts to its new number. What was gained or lost rises beside it and fades.</summary>
public sealed class GrowingStat : Component
{
    const float Rise = 26;
    const float RiseTime = 1.2f;
    const float FadeTime = 0.4f;

    double shown;
    Vector2 start;
    Sequence? rising;

    public required StatTile Tile { get; init; }
    public required RollingNumber Number { get; init; }

    public static GrowingStat In(Node parent, string icon, float x, float y)
    {
        var tile = StatTile.In(parent, icon, x, y);
        return tile.Node.Add(new GrowingStat
        {
            Tile = tile,
            Number = tile.Value.Node.Add(new RollingNumber { Text = tile.Value }),
        });
    }

    /// <param name="isOther">The value of somebody else, which doesn't count.</param>
    public void Show(double value, bool isOther)
    {
        double gain = Math.Floor(value) - Math.Floor(shown);
        shown = value;
        if (isOther)
        {
            rising?.Kill();
            Tile.Gain.Text = "";
            Number.Show(HeroStats.Shown(value));
        }
        else if (gain != 0)
        {
            Number.RollTo(HeroStats.Shown(value));
            Tell(gain);
        }
    }

    protected override void Created() => start = Tile.Gain.Node.Anchored;

    void Tell(double gain)
    {
        var label = Tile.Gain;
        label.Text = $"{(gain > 0 ? "+" : "-")}{new BigNum(Math.Abs(gain), 0)}";
        label.Colour = gain > 0 ? Palette.Gain : Palette.Loss;
        rising?.Kill();
        label.Node.Anchored = start;
        label.Node.Alpha = 1;
        rising = Tweens.Sequence()
            .Append(label.Node.AnchorTo(start + new Vector2(0, Rise), RiseTime))
            .Insert(RiseTime - FadeTime, label.Node.FadeTo(0, FadeTime));
    }
}
