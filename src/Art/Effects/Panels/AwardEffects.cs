namespace Art;

/// <summary>Winnings that gush out before they fly to their counters. The clip's name says what and how much.</summary>
public static class AwardEffects
{
    const float End = 1.1f;

    static readonly (string Clip, string Icon, int Count)[] Awards =
    [
        ("coin_1", "one coin", 7),
        ("coin_2", "one coin", 12),
        ("coin_3", "one coin", 18),
        ("zuanshi_1", "diamond", 10),
        ("tili_1", "energy", 8),
        ("qianghuashi_1", "stone", 8),
    ];

    public static Figure Make()
    {
        var effect = new EffectBuilder("Awards", 0.5f).Picture(
            "light", 230, pen => pen.Glow(0, 0, 220, Palette.Sun, 0.6f));
        foreach (var icons in Awards.GroupBy(award => award.Icon))
            effect.Picture(icons.Key, 112, pen => Icons.Draw(pen, icons.Key), icons.Max(award => award.Count));
        effect.Skin("default");
        foreach (var (clip, icon, count) in Awards)
            effect.Clip(clip, End, [new Flight("light", 0, 0.4f, Ways.Grow(0.3f, 1.2f)), .. Fountain(icon, count)]);
        return effect.Build();
    }

    /// <summary>The first ones fly highest; all fall back a little.</summary>
    static IEnumerable<Flight> Fountain(string icon, int count)
    {
        for (int i = 0; i < count; i++)
        {
            float degrees = -90 + (i % 2 == 0 ? 1 : -1) * (8 + i * 84f / count);
            float distance = 330 - i * 90f / count - i * 67 % 90;
            float start = i * 0.018f;
            yield return new Flight(
                $"{icon} {i}", start, End - 0.05f, Ways.Burst(
                    degrees, distance, 0.5f + i % 3 * 0.08f, i % 2 * 300 - 150, fall: 170));
        }
    }
}
