using Host;

namespace Brast;

/// <summary>Base of a component that works with the managers of a scope, found by the scope's class.</summary>
public abstract class MonoBase : Component, IBindLifeScope
{
    ILifeScope? scope;

    public virtual ILifeScope ThisScope =>
        scope ??= LifetimeScopeHelper.GetLifeScopeByType(LifeScopeType)
        ?? throw new InvalidOperationException($"{GetType().Name} needs a living {LifeScopeType.Name}");

    public virtual void SetLifeScope(ILifeScope scope) => this.scope = scope;

    protected abstract Type LifeScopeType { get; }
}
