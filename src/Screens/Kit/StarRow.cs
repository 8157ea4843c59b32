using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>The stars of a hero: five at a time, each further five in another colour over the last.</summary>
public sealed class StarRow : Component
{
    public const int Length = 5;
    const int Tiers = 6;
    const float DropTime = 0.35f;
    const float DropHeight = 260;
    const float DropScale = 3;

    public readonly Image[] Pictures = new Image[Length];

    public void Show(int stars)
    {
        int tier = Math.Clamp((stars + Length - 1) / Length, 1, Tiers);
        int lit = Math.Min(Length, stars - (tier - 1) * Length);
        for (int i = 0; i < Length; i++)
            Pictures[i].Sprite = Kit.Sprite(i < lit ? $"star/{tier}" : "star/empty");
    }

    /// <summary>Lets the newest star fall into its place.</summary>
    public Tween Drop(int stars)
    {
        int newest = (stars - 1) % Length;
        var star = Pictures[newest].Node;
        var place = new Vector2((newest - (Length - 1) / 2f) * Node.Size.X / Length, 0);
        star.Anchored = place + new Vector2(0, DropHeight);
        star.Scale = new(DropScale);
        return Tweens.Sequence()
            .Append(star.AnchorTo(place, DropTime).Ease(Ease.InQuad))
            .Join(star.ScaleTo(1, DropTime).Ease(Ease.InQuad));
    }
}
