using System.Globalization;
using OrvaneSDK.Internationalization;

namespace Marrowfel;

/// <summary>Numbers as players write them in their own language.</summary>
public static class Written
{
    /// <param name="percent">Shown with up to two digits behind the point.</param>
    public static string Percent(double percent) =>
        I18n.GetFormattedText("Main_text_percent", percent.ToString("0.##", CultureInfo.InvariantCulture));

    /// <param name="level">A number, or one with what belongs to it, such as "40/50".</param>
    public static string Level(object level) => I18n.GetFormattedText("Main_text_level", level);
}
