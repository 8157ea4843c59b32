/*
 * Ties a scope to a node in the stage, so that the node's frames become calls to the scope's
 * registered objects. The constructor enters the scope in the registry of living scopes; the
 * inherited Brast then makes the node, turns each role list with entries into a loop, and connects
 * the node last. From then on each frame passes from the node through Run to the loop stored for
 * its timing.
 */
using Host;

namespace Brast;

/// <summary>A scope that lives in the stage: its node's frames drive its objects.</summary>
public abstract class LifetimeScope : LifeScope, IMonoRun
{
    readonly Dictionary<PlayerLoopTiming, Action<float>> looperPair = [];
    LifetimeMonoUtility? mono;
    Action<bool>? pauseEventHandle;
    bool pause;

    protected LifetimeScope()
    {
        SetLifeScope(this);
        pause = LifetimeScopeHelper.Pause;
        // The registry is keyed by the exact class and its Add throws on a second entry, so only
        // one scope of a class can live at a time on a thread.
        LifetimeScopeHelper.AddLifetimeScope(this);
    }

    protected LifetimeScope(ILifeScope parent) : this() => SetParent(parent);

    public virtual string Name => "Default";

    public override bool Pause
    {
        get => pause;
        set
        {
            if (pause == value)
                return;
            pause = value;
            pauseEventHandle?.Invoke(value);
        }
    }

    /// <summary>An action that is registered again moves to the end and is still called once.</summary>
    public override void RegisterPauseEvent(Action<bool> action)
    {
        pauseEventHandle -= action;
        pauseEventHandle += action;
    }

    public override void UnRegisterPauseEvent(Action<bool> action) => pauseEventHandle -= action;

    protected override void BuildAndInit()
    {
        // Only the direct parent's own container is asked; without a node there, the new one hangs
        // under the stage's root.
        var above = Parent?.Get<LifetimeMonoUtility>()?.Node ?? Stage.Current.Root;
        mono = above.Child($"LifetimeScope_{Name}").Add<LifetimeMonoUtility>();
        // Must precede the base call: the node component is then first in the init queue, and the
        // other objects can already get it in their Init.
        AddFirst(mono);
        base.BuildAndInit();
    }

    protected override void BuildOrvaneDispatcher()
    {
        AddLoop(PlayerLoopTiming.Start, Starts, static (entry, _) => entry.Start());
        AddLoop(PlayerLoopTiming.FixedUpdate, FixedUpdates, static (entry, time) => entry.FixedUpdate(time));
        AddLoop(PlayerLoopTiming.Update, Updates, static (entry, time) => entry.Update(time));
        AddLoop(PlayerLoopTiming.LateUpdate, LateUpdates, static (entry, time) => entry.ILateUpdate(time));
        AddLoop(PlayerLoopTiming.Tick, Ticks, static (entry, time) => entry.Tick(time));
        AddLoop(PlayerLoopTiming.LateTick, LateTicks, static (entry, time) => entry.LateTick(time));
    }

    void AddLoop<T>(PlayerLoopTiming timing, List<T> entries, Action<T, float> call)
    {
        if (entries.Count == 0)
            return;
        looperPair[timing] = deltaTime =>
        {
            // The list becomes empty when an entry disposes the scope.
            for (int i = 0; i < entries.Count; i++)
                call(entries[i], deltaTime);
        };
    }

    protected override void InitOrvaneDispatcher()
    {
        foreach (var entry in Initializeds)
            entry.Initialized();
        // Frames that come before this are dropped, so no entry is updated before all Initialized
        // calls are done.
        mono?.Init(this);
    }

    void IMonoRun.Run(PlayerLoopTiming timing, float deltaTime)
    {
        if (looperPair.TryGetValue(timing, out var loop))
            loop(deltaTime);
        // Update (3) leads to Tick (5) and LateUpdate (4) to LateTick (6). Pause is read after the
        // first loop, so an update that pauses the scope stops the ticks of the same frame.
        bool ticksFollow = timing is PlayerLoopTiming.Update or PlayerLoopTiming.LateUpdate;
        if (ticksFollow && !Pause && looperPair.TryGetValue(timing + 2, out var ticks))
            ticks(deltaTime);
    }

    protected override void Disposeable(bool disposing)
    {
        LifetimeScopeHelper.RemoveLifetimeScope(this);
        mono?.Node.Destroy();
        mono = null;
        pauseEventHandle = null;
        // When an entry disposes the scope during Run, the lookup of the ticks then finds nothing.
        looperPair.Clear();
        base.Disposeable(disposing);
    }
}
