using SkiaSharp;

namespace Art;

/// <summary>Draws one part of a hero.</summary>
public delegate void PartDrawing(Pen pen, Wearer who);

/// <summary>A hero in one costume: all that the drawing code of a part may ask for.</summary>
public sealed record Wearer(Hero Hero, Costume Costume)
{
    public SKColor Skin { get; } = Tone.Hex(Hero.Skin);

    /// <summary>Skin has a rosy shadow; the usual violet would make it grey.</summary>
    public Look SkinLook { get; } = Look.Small with { Shadow = Tone.Blush(Tone.Hex(Hero.Skin)), BackLight = 0.25f };

    public SKColor Hair { get; } = Tone.Hex(Hero.HairColour);
    public SKColor Main => Costume.Main;
    public SKColor Accent => Costume.Accent;
    public SKColor Trim => Costume.Trim;

    /// <summary>Energy in the weapon.</summary>
    public SKColor Energy => Palette.Glow[Hero.Tier - 1];

    public float Width => Hero.Build.Width;
    public Headwear Headwear => Costume.Headwear;

    /// <summary>The hair that the headwear leaves to be seen.</summary>
    public PartDrawing? HairFront => Headwear.Hides ? Hero.Hair.Under : Hero.Hair.Front;
}
