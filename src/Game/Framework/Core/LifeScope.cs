using Host;

namespace Brast;

/// <summary>Builds an area of the program from the objects that <see cref="Configure"/> registers.</summary>
public abstract class LifeScope : Scope, ILifeScope
{
    readonly IOCContainer container = new();
    readonly OrderedDictionary<Type, Scope> allScope = [];
    readonly List<ILifeScope> children = [];

    // These live only while the scope is built.
    OrderedDictionary<object, RegistrationBuilder>? builderPair;
    readonly Queue<IInit> initCaches = [];
    Action? builtHandle;

    protected List<IInitialized> Initializeds { get; } = [];
    protected List<IStart> Starts { get; } = [];
    protected List<IFixedUpdate> FixedUpdates { get; } = [];
    protected List<IUpdate> Updates { get; } = [];
    protected List<ILateUpdate> LateUpdates { get; } = [];
    protected List<ITick> Ticks { get; } = [];
    protected List<ILateTick> LateTicks { get; } = [];

    public ILifeScope? Parent { get; private set; }
    public abstract bool Pause { get; set; }

    /// <summary>Builds the scope; called once, right after its construction.</summary>
    public void Brast()
    {
        builderPair = new(ReferenceEqualityComparer.Instance);
        Configure();
        BuildAndInit();
        BuildOrvaneDispatcher();
        builtHandle?.Invoke();
        builtHandle = null;
        InitOrvaneDispatcher();
    }

    /// <summary>Registers the objects of this scope, in the order in which they are initialised and called.</summary>
    protected abstract void Configure();

    protected RegistrationBuilder Register<T>(T origin) where T : class
    {
        if (builderPair == null)
            throw new InvalidOperationException($"{typeof(T).Name} can only be registered while the scope is built");
        var builder = new RegistrationBuilder(typeof(T));
        builderPair.Add(origin, builder);
        container.Register(origin);
        return builder;
    }

    /// <summary>The action runs once, after all objects were initialised.</summary>
    protected void RegisterBuildCallback(Action action) => builtHandle += action;

    protected virtual void BuildAndInit()
    {
        foreach (var (origin, builder) in builderPair!)
        {
            if (builder.IsScope() && allScope.TryAdd(builder.ImplementationType, (Scope)origin))
                ((Scope)origin).SetLifeScope(this);
            foreach (var role in builder.InterfaceTypes)
                AddRole(role, origin);
        }
        while (initCaches.TryDequeue(out var provider))
            Begin(provider.Init);
        builderPair = null;
    }

    /// <summary>Lets one of the scope's objects do a part of its start.</summary>
    protected virtual void Begin(Action part) => part();

    protected virtual void BuildOrvaneDispatcher()
    {
    }

    protected virtual void InitOrvaneDispatcher()
    {
    }

    /// <summary>Puts an object that the scope itself made before all that are registered.</summary>
    protected void AddFirst<T>(T provider) where T : class, IBindLifeScope, IInit
    {
        AddProvider(provider);
        container.Register(provider);
    }

    void AddRole(Type role, object origin)
    {
        if (role == typeof(ISystem) || role == typeof(IModel) || role == typeof(IUtility) || role == typeof(IExecutor))
            AddProvider(origin);
        else if (role == typeof(IInitialized))
            Initializeds.Add((IInitialized)origin);
        else if (role == typeof(IStart))
            Starts.Add((IStart)origin);
        else if (role == typeof(IFixedUpdate))
            FixedUpdates.Add((IFixedUpdate)origin);
        else if (role == typeof(IUpdate))
            Updates.Add((IUpdate)origin);
        else if (role == typeof(ILateUpdate))
            LateUpdates.Add((ILateUpdate)origin);
        else if (role == typeof(ITick))
            Ticks.Add((ITick)origin);
        else if (role == typeof(ILateTick))
            LateTicks.Add((ILateTick)origin);
    }

    void AddProvider(object origin)
    {
        var provider = (IInit)origin;
        if (initCaches.Contains(provider))
            return;
        ((IBindLifeScope)origin).SetLifeScope(this);
        initCaches.Enqueue(provider);
    }

    public T? Get<T>(bool findInParent = false) where T : class =>
        container.Get<T>() ?? (findInParent ? Parent?.Get<T>(true) : null);

    public void SetParent(ILifeScope parent)
    {
        if (IsDisposed)
            return;
        Parent = parent;
        parent.AddChild(this);
    }

    public void AddChild(ILifeScope child)
    {
        if (!IsDisposed && !children.Contains(child))
            children.Add(child);
    }

    public void RemoveChild(ILifeScope child)
    {
        if (!IsDisposed)
            children.Remove(child);
    }

    public abstract void RegisterPauseEvent(Action<bool> action);

    public abstract void UnRegisterPauseEvent(Action<bool> action);

    protected override void Disposeable(bool disposing)
    {
        Parent?.RemoveChild(this);
        foreach (var child in children)
            Release(child);
        // Storage starts first and ends last: it still takes what the others write at their end. After a start that
        // failed there may be some who haven't begun.
        foreach (var scope in allScope.Values.Reverse())
            if (!initCaches.Any(waiting => waiting == scope))
                Release(scope);

        Parent = null;
        children.Clear();
        allScope.Clear();
        container.Clear();
        Initializeds.Clear();
        Starts.Clear();
        FixedUpdates.Clear();
        Updates.Clear();
        LateUpdates.Clear();
        Ticks.Clear();
        LateTicks.Clear();
    }

    /// <summary>One object that fails at the end must not keep the others from saving what they hold.</summary>
    static void Release(IDisposable owned)
    {
        try
        {
            owned.Dispose();
        }
        catch (Exception error)
        {
            Log.Exception(error, $"{owned.GetType().Name} could not be released");
        }
    }
}
