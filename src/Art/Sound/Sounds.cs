namespace Art;

/// <summary>Every sound of the game.</summary>
public static class Sounds
{
    public static IReadOnlyList<Sound> Effects { get; } =
    [
        .. Clicks.All,
        .. ReelSounds.All,
        .. Gains.All,
        .. Outcomes.All,
        .. Blows.All,
        .. Weaponry.All,
    ];

    public static IReadOnlyList<Sound> Music { get; } = Tunes.All;
}
