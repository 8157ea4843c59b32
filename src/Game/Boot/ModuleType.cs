namespace Brast.Gen;

/// <summary>The ids of the program's modules.</summary>
public static class ModuleType
{
    public const int MFCore = 0;
}
