using System.Diagnostics;
using Brast;
using Host;
using Marrowfel;
using OrvaneSDK.Internationalization;

namespace Dev.Verbs;

/// <summary>Turns all pages of the game into every language and reads them.</summary>
public sealed class TextsVerb : Verb
{
    public override string Help => """
        [PAGE [SUBJECT]] [--language German,French]: texts that stayed English or don't fit, on one page or on all;
        exit code 1 if there are any
        """;

    public override int Run(Arguments arguments)
    {
        var pages = Found.All<Page>().OfType<GamePage>().ToList();
        if (arguments.Names.Count == 0)
            return ReadAll(pages, arguments.Text("language", ""));
        var page = pages.Find(page => page.Name == arguments.Names[0])
            ?? throw new ArgumentException($"there is no page '{arguments.Names[0]}' of the game");
        page.Subject = arguments.Names.ElementAtOrDefault(1) ?? "";
        return Read(page, arguments.Text("language", "").Split(',', StringSplitOptions.RemoveEmptyEntries));
    }

    /// <summary>The page stays open and follows each change, as it must for a player in the settings.</summary>
    static int Read(GamePage page, string[] names)
    {
        var stage = new Stage();
        page.Build(stage);
        stage.Play(0.3f);
        var reader = new Reader(stage);
        int faults = 0;
        foreach (var language in I18n.Instance.CurrentHolder.Languages)
        {
            if (names.Length > 0 && !names.Contains(language.Name))
                continue;
            GamePage.Game.Need<UserManager>().Language.Value = language;
            stage.Play(1.1f);       // what counts seconds follows with the next one
            foreach (string fault in reader.FaultsIn(language).Distinct())
            {
                Console.WriteLine($"{language.Name}, {page.Name} {page.Subject}: {fault}");
                faults++;
            }
        }
        return faults == 0 ? 0 : 1;
    }

    /// <summary>A program runs one game, so each page is read by a program of its own.</summary>
    static int ReadAll(List<GamePage> pages, string languages)
    {
        int failed = 0;
        var options = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount };
        Parallel.ForEach(pages, options, page =>
        {
            string[] words = languages == "" ? ["texts", page.Name] : ["texts", page.Name, "--language", languages];
            using var reader = Process.Start(Environment.ProcessPath!, words);
            reader.WaitForExit();
            if (reader.ExitCode != 0)
                Interlocked.Increment(ref failed);
        });
        return failed == 0 ? 0 : 1;
    }
}
