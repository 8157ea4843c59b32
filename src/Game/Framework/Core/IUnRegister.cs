namespace Brast;

/// <summary>Ends a registration; a second call does nothing.</summary>
public interface IUnRegister
{
    void UnRegister();
}

/// <summary>The registration of one handler at one property.</summary>
sealed class BindablePropertyUnRegister<T>(BindableProperty<T> property, Action<T> onValueChanged) : IUnRegister
{
    BindableProperty<T>? property = property;

    public void UnRegister()
    {
        property?.UnRegister(onValueChanged);
        property = null;
    }
}
