using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>What there is to read while a player waits.</summary>
static class Tips
{
    const int Count = 39;

    static readonly Random random = new();

    /// <summary>One of them, in the player's language.</summary>
    public static string Next() => I18n.GetText($"Main_des_guidance{random.Next(Count) + 1}") ?? "";
}
