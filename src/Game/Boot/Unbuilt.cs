using System.Runtime.CompilerServices;
using Host;

namespace Brast;

/// <summary>For services that stand in their place but aren't built yet: they say so instead of pretending.</summary>
public static class Unbuilt
{
    public static void Asked(object service, [CallerMemberName] string what = "") =>
        Log.Info($"{service.GetType().Name} isn't built yet and ignores {what}");
}
