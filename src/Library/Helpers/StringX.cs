using System.Text.RegularExpressions;

namespace Qz.Lanthorn.UI.Util;

/// <summary>Whether a regular expression is found in a text; the two differ in their order only.</summary>
public static class StringX
{
    public static bool IsMatch(string code, string value) => Regex.IsMatch(value, code);

    public static bool IsMatchWith(this string value, string code) => IsMatch(code, value);
}
