using System.Text.Json;

namespace Velloway.Ostrel;

/// <summary>A message from the platform: the id of the callback or the name of the event, and its text.</summary>
public sealed record CallbackPayload(string? identifier, string? value)
{
    public static CallbackPayload FromJson(string json) => JsonSerializer.Deserialize<CallbackPayload>(json)!;

    public static string WrapValue(string identifier, string value) =>
        JsonSerializer.Serialize(new CallbackPayload(identifier, value));
}
