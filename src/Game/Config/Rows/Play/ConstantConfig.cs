namespace Marrowfel;

/// <summary>
/// A named tuning constant; the game reads ids "5" to "18", "20" to "27" and "30" to "33" (combat-power weights,
/// damage and battle tuning, special levels, ad panels).
/// </summary>
public sealed class ConstantConfig
{
    /// <summary>Constant id (key).</summary>
    public string ID = "";

    /// <summary>Designer's name of the constant (not read by the game).</summary>
    public string ConstantName = "";

    /// <summary>Lower bound where the constant is a random range.</summary>
    public float minimum;

    /// <summary>Upper bound of that range.</summary>
    public float maximum;

    /// <summary>The value.</summary>
    public float value;
}
