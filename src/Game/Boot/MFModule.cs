namespace Brast;

/// <summary>The game as a module: its scope lives from entering to leaving.</summary>
public sealed class MFModule : AbstractExecutor, IModule
{
    MFLifetimeScope? lifetimeScope;

    protected override void OnInit()
    {
    }

    public void Enter()
    {
        if (lifetimeScope != null)
            return;
        lifetimeScope = new MFLifetimeScope(ThisScope);
        lifetimeScope.Brast();
    }

    public void Exit()
    {
        lifetimeScope?.Dispose();
        lifetimeScope = null;
    }

    public void Foreground()
    {
    }

    public void Background()
    {
    }

    /// <summary>Writes all records that wait.</summary>
    public void SaveAll() => lifetimeScope?.Get<StorageSystem>(false)?.Push();

    public override void Invoke(int msgID, object?[] args)
    {
    }

    public override object? InvokeReturn(int msgID, object?[] args) => null;
}
