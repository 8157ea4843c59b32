using System.Text.Json;

namespace Velloway.Ostrel;

/// <summary>A callback that waits for a text and turns it into what the caller asked for.</summary>
public sealed class FlattenAction(Action<string> successAction)
{
    public void CallOk(string answer) => successAction(answer);

    public static FlattenAction JsonFlatten<T>(Action<T> action) =>
        new(answer => action(JsonSerializer.Deserialize<T>(answer)!));

    public static FlattenAction EnumFlatten<T>(Action<T> action) where T : struct, Enum =>
        new(answer => action(Enum.Parse<T>(answer, ignoreCase: true)));

    public static FlattenAction UnitFlatten(Action action) => new(_ => action());
}
