using System.Reflection;

namespace Dev;

/// <summary>
/// One thing that the tool can do, named by its class: "shot" is <c>ShotVerb</c>. Verbs are found by themselves.
/// </summary>
public abstract class Verb
{
    const string Ending = nameof(Verb);

    public string Name => GetType().Name[..^Ending.Length].ToLowerInvariant();

    /// <summary>What the verb does, and its arguments.</summary>
    public abstract string Help { get; }

    /// <summary>The exit code: 0 when all is well.</summary>
    public abstract int Run(Arguments arguments);

    public static int Run(string[] words)
    {
        var verbs = Found.All<Verb>();
        var verb = verbs.Find(v => v.Name == words.FirstOrDefault());
        if (verb == null)
        {
            Console.WriteLine("dotnet run --project tools/Dev -- VERB [ARGUMENTS]");
            foreach (var one in verbs)
                Console.WriteLine($"  {one.Name,-10} {one.Help.ReplaceLineEndings("\n             ")}");
            return words.Length == 0 ? 0 : 2;
        }
        var arguments = new Arguments(words[1..]);
        if (arguments.Has("help"))
        {
            Console.WriteLine(verb.Help);
            return 0;
        }
        return verb.Run(arguments);
    }
}

/// <summary>Finds the classes of a kind in this tool, so that a new one needs no list to stand in.</summary>
public static class Found
{
    public static List<T> All<T>() => [.. Assembly.GetExecutingAssembly().GetTypes()
        .Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
        .OrderBy(type => type.Name, StringComparer.Ordinal)
        .Select(type => (T)Activator.CreateInstance(type)!)];
}
