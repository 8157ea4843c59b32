namespace Marrowfel;

/// <summary>What the reports remember from one start to the next.</summary>
public sealed class EventSaveData
{
    /// <summary>The first channel has been told.</summary>
    public bool firstChanel;

    /// <summary>Every occasion told so far, in order.</summary>
    public List<string> attributionUnique = [];

    /// <summary>Seconds played in all.</summary>
    public float OnlineTimmer;

    /// <summary>The first award of the legend mode has been told.</summary>
    public bool Legend;
    public bool Badge;
}
