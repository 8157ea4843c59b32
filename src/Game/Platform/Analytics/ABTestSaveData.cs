namespace Marrowfel;

/// <summary>The parameters that this player was given, for good.</summary>
public sealed class ABTestSaveData
{
    public Dictionary<string, string> ParamPair = [];
}
