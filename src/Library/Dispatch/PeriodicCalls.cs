using System.Diagnostics;
using Host;

namespace Orvane_Tools.Components;

/// <summary>
/// Listeners that take turns: each frame goes on where the last one had to stop, and calls nobody twice. Who comes or
/// goes does so between two frames.
/// </summary>
sealed class PeriodicCalls
{
    const float ShortestDuration = 0.0001f;

    readonly List<Action> listeners = [];
    readonly List<Action> toAdd = [];
    readonly List<Action> toRemove = [];
    readonly Stopwatch stopwatch = new();
    int next;
    float maxDuration;

    public float MaxDuration
    {
        get => maxDuration;
        set
        {
            if (!float.IsFinite(value))
            {
                throw new ArgumentException(
                    "The maximum periodic update duration cannot be NaN or infinite. For unbounded updates, use the " +
                    "update callback instead of the periodic update callback.");
            }
            maxDuration = Math.Max(value, ShortestDuration);
        }
    }

    public void Add(Action listener) => Request(listener, toAdd, toRemove);

    public void Remove(Action listener) => Request(listener, toRemove, toAdd);

    /// <summary>The latest request counts.</summary>
    static void Request(Action listener, List<Action> requests, List<Action> opposite)
    {
        ArgumentNullException.ThrowIfNull(listener);
        opposite.Remove(listener);
        if (!requests.Contains(listener))
            requests.Add(listener);
    }

    public void Run()
    {
        ApplyChanges();
        if (listeners.Count == 0)
            return;
        int first = next;
        stopwatch.Restart();
        while (stopwatch.Elapsed.TotalMilliseconds < maxDuration)
        {
            Call(listeners[next]);
            next = (next + 1) % listeners.Count;
            if (next == first)
                return;
        }
    }

    void ApplyChanges()
    {
        foreach (var listener in toRemove)
            RemoveNow(listener);
        toRemove.Clear();
        foreach (var listener in toAdd)
        {
            if (!listeners.Contains(listener))
                listeners.Add(listener);
        }
        toAdd.Clear();
    }

    /// <summary>Whoever is next stays next.</summary>
    void RemoveNow(Action listener)
    {
        int index = listeners.IndexOf(listener);
        if (index < 0)
            return;
        listeners.RemoveAt(index);
        if (index < next)
            next--;
        else if (next == listeners.Count)
            next = 0;
    }

    static void Call(Action listener)
    {
        try
        {
            listener();
        }
        catch (Exception error)
        {
            Log.Error($"A periodic update listener threw an exception while being executed.\n{error}");
        }
    }
}
