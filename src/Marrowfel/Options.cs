namespace Marrowfel;

/// <summary>What can be said to the program at its start.</summary>
public sealed record Options(string? Data, bool Processor)
{
    const string Help = """
        marrowfel [--data DIR] [--cpu]
          --data DIR   keep saves and settings in this folder; MARROWFEL_DATA does the same
          --cpu        draw without the graphics card
        """;

    /// <summary>Null when a word is unknown; the help is shown then.</summary>
    public static Options? Parse(string[] words)
    {
        var options = new Options(Environment.GetEnvironmentVariable("MARROWFEL_DATA"), false);
        for (int i = 0; i < words.Length; i++)
        {
            if (words[i] == "--data" && i + 1 < words.Length)
                options = options with { Data = words[++i] };
            else if (words[i] == "--cpu")
                options = options with { Processor = true };
            else
            {
                Console.WriteLine(Help);
                return null;
            }
        }
        return options;
    }
}
