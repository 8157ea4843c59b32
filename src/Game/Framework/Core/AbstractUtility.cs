namespace Brast;

/// <summary>Base of an object that helps the others.</summary>
public abstract class AbstractUtility : Scope, IUtility
{
    void IInit.Init() => OnInit();

    /// <summary>Everything in the scope is registered by now, but not all of it is initialised.</summary>
    protected abstract void OnInit();
}
