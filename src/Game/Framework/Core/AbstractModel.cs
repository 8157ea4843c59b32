namespace Brast;

/// <summary>Base of an object that owns a part of the game's state.</summary>
public abstract class AbstractModel : Scope, IModel
{
    void IInit.Init() => OnInit();

    /// <summary>Everything in the scope is registered by now, but not all of it is initialised.</summary>
    protected abstract void OnInit();
}
