namespace Art;

public enum HeroMouth
{
    Smile,
    Grin,
    Grim,
    Smirk,
    Ouch,
    Shout,
    Laugh,
}

/// <summary>What is personal in a face; its expressions follow from it.</summary>
/// <param name="Brows">Slope of the brows: high is grim, below 0 is friendly.</param>
public sealed record Face(HeroMouth Mouth, float Brows = -1)
{
    public static readonly Face Calm = new(HeroMouth.Smile);
    public static readonly Face Grin = new(HeroMouth.Grin, -3);
    public static readonly Face Grim = new(HeroMouth.Grim, 7);
    public static readonly Face Smirk = new(HeroMouth.Smirk, 4);
    public static readonly Face Wink = new(HeroMouth.Smile) { Winks = true };

    public string Iris { get; init; } = "#5FD4FF";
    public bool Winks { get; init; }

    /// <summary>The upper lids hang over half of the eyes.</summary>
    public bool IsSleepy { get; init; }

    /// <summary>Lashes that show at the outer corner.</summary>
    public bool HasLashes { get; init; }

    public bool HasPointedEars { get; init; }

    /// <summary>Freckles, scars, plasters.</summary>
    public PartDrawing? Marks { get; init; }

    public PartDrawing? Beard { get; init; }

    /// <summary>They hide the eyes and whatever these do.</summary>
    public PartDrawing? Shades { get; init; }

    /// <summary>Drawn over the eyes.</summary>
    public PartDrawing? Glasses { get; init; }

    public HeroMouth MouthIn(Expression expression) => expression switch
    {
        Expression.Hurt => HeroMouth.Ouch,
        Expression.Fierce => HeroMouth.Shout,
        Expression.Happy => HeroMouth.Laugh,
        _ => Mouth,
    };
}
