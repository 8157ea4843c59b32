namespace Marrowfel;

/// <summary>Scripted results of the main slot.</summary>
public class GuideConfig
{
    /// <summary>Number of normal spins made so far (key).</summary>
    public int ID;

    /// <summary>1: the spin's result is replaced by Result.</summary>
    public int Type;

    /// <summary>Slot award id forced on that spin (ignored when empty).</summary>
    public string Result = "";
}
