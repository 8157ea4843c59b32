namespace Marrowfel;

/// <summary>The boosts that sponsor breaks gave: coins (1), attack (2) and health (3).</summary>
public sealed class AdBuffSaveData
{
    /// <summary>Seconds left.</summary>
    public int buff1Second;
    public int buff2Second;
    public int buff3Second;

    /// <summary>Breaks watched for it, ever.</summary>
    public int buff1Number;
    public int buff2Number;
    public int buff3Number;

    public ref int Second(int type)
    {
        switch (type)
        {
            case 1:
                return ref buff1Second;
            case 2:
                return ref buff2Second;
            case 3:
                return ref buff3Second;
            default:
                throw new ArgumentOutOfRangeException(nameof(type), type, "there is no such boost");
        }
    }

    public ref int Number(int type)
    {
        switch (type)
        {
            case 1:
                return ref buff1Number;
            case 2:
                return ref buff2Number;
            case 3:
                return ref buff3Number;
            default:
                throw new ArgumentOutOfRangeException(nameof(type), type, "there is no such boost");
        }
    }
}
