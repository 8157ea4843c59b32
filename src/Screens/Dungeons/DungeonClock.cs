using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>The time until all dungeons have new entries.</summary>
static class DungeonClock
{
    /// <summary>It ends at x.</summary>
    public static TimeLeft In(Node parent, float x, float y, float most, bool isOnCream)
    {
        var clock = parent.WordClock(x, y, 200, most, 25, isOnCream);
        return clock.Node.Add(new TimeLeft { Text = clock, Words = Describe });
    }

    /// <param name="renewed">There are new entries.</param>
    public static void Follow(this TimeLeft clock, DuplicatesManager entries, Action renewed) =>
        clock.Until(TimeSystem.GetTime() + entries.TimeToNextDay, () =>
        {
            entries.CheckDaily();
            renewed();
        });

    static string Describe(TimeSpan left)
    {
        string time = left.TotalHours > 1
            ? Written.Hours((int)Math.Ceiling(left.TotalHours))
            : Written.Minutes((int)Math.Ceiling(left.TotalMinutes));
        return $"{I18n.GetText("Dungeon_des_remaintime")} {time}";
    }
}
