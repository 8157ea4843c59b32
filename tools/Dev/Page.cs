using Host;

namespace Dev;

/// <summary>
/// Something to look at: a family of pictures, a panel or a living scene, named by its class without "Page".
/// <c>shot</c> makes a picture of it; <c>gallery</c> shows it in a window.
/// </summary>
public abstract class Page
{
    const string Ending = nameof(Page);

    public string Name => GetType().Name[..^Ending.Length].ToLowerInvariant();

    /// <summary>Which of several things is shown, where a page has a choice.</summary>
    public string Subject { get; set; } = "";

    /// <summary>By its English name, where a page shows the game; "long" is one with very long words.</summary>
    public string Language { get; set; } = "";

    /// <summary>Puts everything on the stage; its size is set by then.</summary>
    public abstract void Build(Stage stage);
}
