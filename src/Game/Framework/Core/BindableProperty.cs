namespace Brast;

/// <summary>A value that tells its listeners at once when it changes.</summary>
/// <param name="limit">Brings a new value into its bounds, before anybody sees it.</param>
public sealed class BindableProperty<T>(T defaultValue, Func<T, T>? limit = null)
{
    T current = defaultValue;
    Action<T>? onValueChanged;

    public T Value
    {
        get => current;
        set
        {
            var next = limit == null ? value : limit(value);
            if (EqualityComparer<T>.Default.Equals(current, next))
                return;
            current = next;
            onValueChanged?.Invoke(next);
        }
    }

    public void SetValueWithoutEvent(T newValue) => current = newValue;

    /// <summary>A handler is listed once; one that is registered again moves to the end.</summary>
    public IUnRegister Register(Action<T> onValueChanged)
    {
        this.onValueChanged -= onValueChanged;
        this.onValueChanged += onValueChanged;
        return new BindablePropertyUnRegister<T>(this, onValueChanged);
    }

    /// <summary>Also calls the handler now, with the current value.</summary>
    public IUnRegister RegisterWithInitValue(Action<T> onValueChanged)
    {
        onValueChanged(current);
        return Register(onValueChanged);
    }

    public void UnRegister(Action<T> onValueChanged) => this.onValueChanged -= onValueChanged;

    public override string ToString() => current?.ToString() ?? "";

    public static implicit operator T(BindableProperty<T> property) => property.Value;
}
