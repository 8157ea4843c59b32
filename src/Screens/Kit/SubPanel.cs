using Brast;

namespace Marrowfel.UI;

/// <summary>
/// A page inside a panel. The panel shows one page at a time, and passes on its messages and changes of language.
/// </summary>
public abstract class SubPanel : MonoBase
{
    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    /// <summary>Once, when the panel has been built.</summary>
    public virtual void OnInit()
    {
    }

    /// <summary>The page comes to the front, or is opened again.</summary>
    public virtual void OnOpen() => Node.Active = true;

    public virtual void OnHide() => Node.Active = false;

    public virtual void UpdataShow(int msgID, object?[] obj)
    {
    }

    public virtual object? InvokeReturn(int msgID, object?[] args) => null;

    public virtual void UpdataText()
    {
    }
}
