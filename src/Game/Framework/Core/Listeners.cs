namespace Brast;

/// <summary>Registrations that end together, such as those of a panel when it hides.</summary>
public sealed class Listeners
{
    readonly List<IUnRegister> all = [];

    public void Add(IUnRegister listener) => all.Add(listener);

    public void Clear()
    {
        foreach (var listener in all)
            listener.UnRegister();
        all.Clear();
    }
}
