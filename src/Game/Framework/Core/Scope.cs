namespace Brast;

/// <summary>The base of everything that a scope owns: it knows its scope and is released once.</summary>
public abstract class Scope : IBindLifeScope, IDisposable
{
    ILifeScope? scope;

    protected bool IsDisposed { get; private set; }

    public virtual ILifeScope ThisScope =>
        scope ?? throw new InvalidOperationException($"{GetType().Name} belongs to no scope yet");

    public virtual void SetLifeScope(ILifeScope scope) => this.scope = scope;

    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        Disposeable(true);
    }

    /// <summary>Releases what the object holds; an override calls its base.</summary>
    protected virtual void Disposeable(bool disposing)
    {
    }
}
