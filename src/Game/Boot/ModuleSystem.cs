namespace Brast;

/// <summary>Keeps the program's modules by id and knows which are in the foreground.</summary>
public sealed class ModuleSystem : AbstractSystem
{
    readonly OrderedDictionary<int, IModule> modulePair = [];
    readonly List<int> foregroundList = [];

    protected override void OnInit()
    {
    }

    public void AddModule(int id, IModule module) => modulePair.Add(id, module);

    public void Enter(int target)
    {
        modulePair[target].Enter();
        EnterForeground(target);
    }

    public void EnterForeground(int target)
    {
        if (foregroundList.Contains(target))
            return;
        foregroundList.Add(target);
        modulePair[target].Foreground();
    }

    public void Exit(int target)
    {
        modulePair[target].Exit();
        EnterBackGround(target);
    }

    public void EnterBackGround(int target)
    {
        if (foregroundList.Remove(target))
            modulePair[target].Background();
    }

    public bool IsForeground(int target) => foregroundList.Contains(target);

    public void Invoke(int moduleType, int msgID, object?[] args)
    {
        if (modulePair.TryGetValue(moduleType, out var module))
            module.Invoke(msgID, args);
    }

    public object? InvokeReturn(int moduleType, int msgID, object?[] args) =>
        modulePair.TryGetValue(moduleType, out var module) ? module.InvokeReturn(msgID, args) : null;

    protected override void Disposeable(bool disposing)
    {
        base.Disposeable(disposing);
        if (!disposing)
            return;
        foreach (var module in modulePair.Values)
            module.Dispose();
        modulePair.Clear();
        foregroundList.Clear();
    }
}
