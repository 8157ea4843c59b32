using System.Globalization;

namespace Dev;

/// <summary>The words behind a verb: names, and options such as "--width 540".</summary>
public sealed class Arguments
{
    readonly Dictionary<string, string> options = [];
    readonly List<string> names = [];

    public Arguments(string[] words)
    {
        for (int i = 0; i < words.Length; i++)
        {
            if (!words[i].StartsWith("--"))
            {
                names.Add(words[i]);
                continue;
            }
            bool hasValue = i + 1 < words.Length && !words[i + 1].StartsWith("--");
            options[words[i][2..]] = hasValue ? words[++i] : "";
        }
    }

    public IReadOnlyList<string> Names => names;

    public bool Has(string option) => options.ContainsKey(option);

    public string Text(string option, string standard) => options.GetValueOrDefault(option, standard);

    public float Number(string option, float standard) =>
        options.TryGetValue(option, out string? text) ? float.Parse(text, CultureInfo.InvariantCulture) : standard;
}
