using System.Numerics;

namespace Host;

/// <summary>
/// A letter of an <see cref="Alphabet"/>: what is filled, what lies under it as an outline, how far on the next stands.
/// </summary>
/// <param name="Mark">Put on the letter, so that many letters can share a few marks.</param>
public readonly record struct Glyph(Sprite Fill, Sprite? Ink, float Advance, Mark? Mark = null);

/// <summary>What a letter shares with others, and how far right and up from its own place it stands.</summary>
public sealed record Mark(Sprite Fill, Sprite? Ink, Vector2 Place);
