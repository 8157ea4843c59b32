using Art;
using Host;
using SkiaSharp;

namespace Marrowfel;

/// <summary>How numbers of a kind look, and how far they climb, in battle units.</summary>
sealed record NumberStyle(Alphabet Face, SKColor Colour, float Size, float Rise)
{
    const float High = 1.1f;
    const float Low = 0.5f;

    static readonly SKColor Sun = new(0xFF, 0xE3, 0x6A);
    static readonly SKColor Orange = new(0xFF, 0x9A, 0x2E);
    static readonly SKColor Red = new(0xFF, 0x5C, 0x62);
    static readonly SKColor Pale = new(0xC8, 0xC0, 0xE8);

    // What the player's side does.
    static readonly NumberStyle Dealt = new(Interface.Damage[1], Sun, 0.36f, High);
    static readonly NumberStyle DealtCritically = new(Interface.Damage[0], Orange, 0.5f, High);
    static readonly NumberStyle Missed = new(Interface.Damage[0], Pale, 0.26f, High);

    // What monsters do.
    static readonly NumberStyle Taken = new(Interface.Damage[3], Red, 0.3f, Low);
    static readonly NumberStyle TakenCritically = new(Interface.Damage[2], Red, 0.5f, Low);
    static readonly NumberStyle Dodged = new(Interface.Damage[2], Pale, 0.26f, Low);

    public bool IsByMonsters => Rise == Low;

    public static NumberStyle Of(bool monster, bool crit, bool isMiss)
    {
        if (isMiss)
            return monster ? Dodged : Missed;
        if (crit)
            return monster ? TakenCritically : DealtCritically;
        return monster ? Taken : Dealt;
    }
}
