using Host;

namespace Tests.Host;

/// <summary>These tests, started as a program, save preferences until they are killed.</summary>
static class Saver
{
    static void Main(string[] words)
    {
        var preferences = new Preferences(words[0]);
        for (int i = 0; ; i++)
        {
            string text = new((char)('a' + i % 26), 50_000);
            preferences.Set("first", text);
            preferences.Set("last", text);
            preferences.Save();
            if (i == 0)
                Console.WriteLine("saved");
        }
    }
}
