using Brast.UI;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>A member of the team above the slot machine: who, its level, and whether it can rise now.</summary>
public sealed partial class TeamSeat : Component
{
    public required IButton Button { get; init; }
    public required Image Frame { get; init; }
    public required Image Face { get; init; }
    public required Label Level { get; init; }

    /// <summary>The next level can be paid.</summary>
    public required Node CanRise { get; init; }

    /// <summary>Nobody sits here.</summary>
    public void Clear(Sprite? sign)
    {
        Frame.Sprite = Kit.Sprite("cell/empty");
        Face.Sprite = sign;
        Face.Colour = SKColors.White;
        Level.Text = "";
        CanRise.Active = false;
    }

    public void Show(Sprite frame, Sprite face, int level, bool canRise)
    {
        Frame.Sprite = frame;
        Face.Sprite = face;
        Level.Text = Written.Level(level);
        CanRise.Active = canRise;
    }
}
