namespace Brast;

/// <summary>Base of an object that does the work of one area.</summary>
public abstract class AbstractSystem : Scope, ISystem
{
    void IInit.Init() => OnInit();

    /// <summary>Everything in the scope is registered by now, but not all of it is initialised.</summary>
    protected abstract void OnInit();
}
