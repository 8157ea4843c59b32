namespace Marrowfel;

/// <summary>A number that a rule of the game reads by its id.</summary>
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
