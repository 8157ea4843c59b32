using Host;

namespace Marrowfel.UI;

/// <summary>The stars of a hero: five at a time, each further five in another colour over the last.</summary>
public sealed class StarRow : Component
{
    public const int Length = 5;
    const int Tiers = 6;

    public readonly Image[] Pictures = new Image[Length];

    public void Show(int stars)
    {
        int tier = Math.Clamp((stars + Length - 1) / Length, 1, Tiers);
        int lit = Math.Min(Length, stars - (tier - 1) * Length);
        for (int i = 0; i < Length; i++)
            Pictures[i].Sprite = Kit.Sprite(i < lit ? $"star/{tier}" : "star/empty");
    }
}
