using Host;

namespace Brast;

/// <summary>What a scope's node calls in every frame.</summary>
interface IMonoRun
{
    void Run(PlayerLoopTiming timing, float deltaTime);
}

/// <summary>The scope's place in the stage: brings the frames, runs routines, carries nodes.</summary>
public sealed class LifetimeMonoUtility : Component, IUtility
{
    IMonoRun? monoRunner;
    ILifeScope? scope;

    public ILifeScope ThisScope =>
        scope ?? throw new InvalidOperationException($"'{Node.Name}' belongs to no scope");

    public void SetLifeScope(ILifeScope scope) => this.scope = scope;

    void IInit.Init()
    {
    }

    /// <summary>From now on the frames reach the scope.</summary>
    internal void Init(IMonoRun runner) => monoRunner = runner;

    protected override void Start() => monoRunner?.Run(PlayerLoopTiming.Start, 0);

    protected override void FixedStep(float dt) => monoRunner?.Run(PlayerLoopTiming.FixedUpdate, dt);

    protected override void Update(float dt) => monoRunner?.Run(PlayerLoopTiming.Update, dt);

    protected override void LateUpdate(float dt) => monoRunner?.Run(PlayerLoopTiming.LateUpdate, dt);

    void IDisposable.Dispose()
    {
    }
}
