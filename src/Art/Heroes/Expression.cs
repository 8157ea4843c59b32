namespace Art;

/// <summary>What a face does. Clips change it; each expression is a part of its own.</summary>
public enum Expression
{
    Rest,
    Blink,
    Hurt,
    Fierce,
    Happy,
}

public static class Expressions
{
    /// <summary>The name that clips use.</summary>
    public static string Mood(this Expression expression) => expression switch
    {
        Expression.Rest => "open",
        Expression.Hurt => "shut",
        Expression.Blink => "blink",
        Expression.Fierce => "fierce",
        _ => "happy",
    };
}
