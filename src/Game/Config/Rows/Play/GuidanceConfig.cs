namespace Marrowfel;

/// <summary>One tutorial step.</summary>
public sealed class GuidanceConfig
{
    /// <summary>Step id (six digits, for example "700003").</summary>
    public string ID = "";

    /// <summary>Trigger conditions of the step; entry 1 is a level index.</summary>
    public int[] Condition = [];

    /// <summary>Text keys shown by the step.</summary>
    public string[] GuideDes = [];

    /// <summary>Not read by the game.</summary>
    public int[] GuideType = [];

    /// <summary>Not read by the game.</summary>
    public int[] GuideVanish = [];
}
