using Host;

namespace Dev.Players;

/// <summary>Everything that the game logs as wrong: how often, and when first.</summary>
sealed class GameFaults : IDisposable
{
    readonly Dictionary<string, Fault> all = [];
    readonly Func<double> now;

    public GameFaults(Func<double> now)
    {
        this.now = now;
        Log.Written += Collect;
    }

    public IReadOnlyCollection<Fault> All => all.Values;

    /// <summary>Warnings don't fail a run.</summary>
    public int Errors => all.Values.Where(fault => fault.Kind != nameof(LogKind.Warning)).Sum(fault => fault.Count);

    public void Add(string text, string stack = "", LogKind kind = LogKind.Error)
    {
        // Texts with numbers in them differ, their place in the code doesn't.
        string key = stack == "" ? text : stack;
        if (!all.TryGetValue(key, out var fault))
            all.Add(key, fault = new Fault(kind.ToString(), text, stack, Math.Round(now(), 1)));
        fault.Count++;
    }

    public void Dispose() => Log.Written -= Collect;

    void Collect(string text, string stack, LogKind kind)
    {
        if (kind != LogKind.Log)
            lock (all)
                Add(text, stack, kind);
    }

    public sealed record Fault(string Kind, string Text, string Stack, double FirstAt)
    {
        public int Count { get; set; }
    }
}
