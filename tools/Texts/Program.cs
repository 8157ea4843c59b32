using System.Text.Json;
using OrvaneSDK.IO;

// Turns the readable texts of each language into the files that the game reads: Texts SOURCE TARGET.
if (args.Length != 2)
{
    Console.Error.WriteLine("Texts SOURCE TARGET: both are folders");
    return 2;
}
var (source, target) = (args[0], args[1]);
Directory.CreateDirectory(target);
foreach (string file in Directory.GetFiles(source, "*.json"))
{
    string name = Path.GetFileNameWithoutExtension(file);
    try
    {
        var texts = JsonSerializer.Deserialize<OrderedDictionary<string, string?>>(File.ReadAllText(file))!;
        using var writer = new BinaryWriter(File.Create(Path.Combine(target, name + ".bytes")));
        LanguageTextAsset.Writer(writer, texts);
    }
    catch (Exception error) when (error is JsonException or ArgumentException)
    {
        // In the form that the build shows as an error of that file.
        Console.Error.WriteLine($"{file}: error TEXT: {error.Message}");
        return 1;
    }
}
return 0;
