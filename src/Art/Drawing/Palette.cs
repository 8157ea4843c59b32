using SkiaSharp;

namespace Art;

/// <summary>The colours that all pictures share. One figure's own colours stand with that figure's data.</summary>
public static class Palette
{
    /// <summary>Outlines and the darkest marks; nothing is ever black.</summary>
    public static readonly SKColor Ink = Tone.Hex("#22143A");
    public static readonly SKColor WarmLight = Tone.Hex("#FFF1C2");
    public static readonly SKColor BackLight = Tone.Hex("#9C8BFF");

    /// <summary>Teeth, shirts and the whites of eyes.</summary>
    public static readonly SKColor OffWhite = Tone.Hex("#FFF8EA");
    public static readonly SKColor Gold = Tone.Hex("#FFC22E");
    public static readonly SKColor Steel = Tone.Hex("#8E9BB8");
    public static readonly SKColor Gunmetal = Tone.Hex("#4A4F73");
    public static readonly SKColor Leather = Tone.Hex("#8A5638");

    public static readonly SKColor Green = Tone.Hex("#4CC94A");
    public static readonly SKColor Blue = Tone.Hex("#3E8BFF");
    public static readonly SKColor Orange = Tone.Hex("#FF9A2E");
    public static readonly SKColor Violet = Tone.Hex("#6F6BE0");
    public static readonly SKColor Sponsor = Tone.Hex("#9B5BFF");
    public static readonly SKColor Diamond = Tone.Hex("#F04FB4");
    public static readonly SKColor Red = Tone.Hex("#FF4D63");
    public static readonly SKColor Grey = Tone.Hex("#9A9DB8");

    public static readonly SKColor Frame = Tone.Hex("#5A57C8");
    public static readonly SKColor Cream = Tone.Hex("#FFF3DA");
    public static readonly SKColor Deep = Tone.Hex("#2F2B66");

    /// <summary>The dark violet behind portraits and glass.</summary>
    public static readonly SKColor Night = Tone.Hex("#1E1746");

    /// <summary>Over a picture it leaves little more than the outline.</summary>
    public static readonly SKColor Silhouette = Night.WithAlpha(200);

    /// <summary>Words on light ground: titles, text, gains and losses.</summary>
    public static readonly SKColor Text = Tone.Hex("#3B2A63");
    public static readonly SKColor SoftText = Tone.Hex("#7A6996");
    public static readonly SKColor Gain = Tone.Hex("#23963A");
    public static readonly SKColor Loss = Tone.Hex("#D93842");

    /// <summary>Numbers that shine on dark ground: power, energy.</summary>
    public static readonly SKColor Sun = Tone.Hex("#FFE36A");

    /// <summary>From common to mythic.</summary>
    public static readonly SKColor[] Quality =
    [
        Tone.Hex("#8FA3C8"), Tone.Hex("#47C26B"), Tone.Hex("#3E9BFF"),
        Tone.Hex("#A65BFF"), Tone.Hex("#FF9A2E"), Tone.Hex("#FF4460"),
    ];

    /// <summary>Energy of weapons, by tier.</summary>
    public static readonly SKColor[] Glow = [Tone.Hex("#FFD24A"), Tone.Hex("#5FE3FF"), Tone.Hex("#FF6BD6")];
}
