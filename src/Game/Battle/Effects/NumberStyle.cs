using Art;
using Host;
using SkiaSharp;

namespace Marrowfel;

/// <summary>How numbers of a kind look; their sizes are in battle units.</summary>
sealed record NumberStyle(Alphabet Face, SKColor Colour, float Size, bool IsByMonsters = false)
{
    static readonly SKColor Sun = new(0xFF, 0xE3, 0x6A);
    static readonly SKColor Orange = new(0xFF, 0x9A, 0x2E);
    static readonly SKColor Red = new(0xFF, 0x5C, 0x62);
    static readonly SKColor Pale = new(0xC8, 0xC0, 0xE8);

    // What the player's side does.
    static readonly NumberStyle Dealt = new(Interface.Damage[1], Sun, 0.36f);
    static readonly NumberStyle DealtCritically = new(Interface.Damage[0], Orange, 0.5f);
    static readonly NumberStyle Missed = new(Interface.Damage[0], Pale, 0.26f);

    // What monsters do.
    static readonly NumberStyle Taken = new(Interface.Damage[3], Red, 0.3f, true);
    static readonly NumberStyle TakenCritically = new(Interface.Damage[2], Red, 0.5f, true);
    static readonly NumberStyle Dodged = new(Interface.Damage[2], Pale, 0.26f, true);

    /// <summary>How far they climb: what the team does is worth more attention.</summary>
    public float Rise => IsByMonsters ? 0.5f : 1.1f;

    public static NumberStyle Of(bool monster, bool crit, bool isMiss)
    {
        if (isMiss)
            return monster ? Dodged : Missed;
        if (crit)
            return monster ? TakenCritically : DealtCritically;
        return monster ? Taken : Dealt;
    }
}
