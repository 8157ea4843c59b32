namespace Orvane_Tools.Core;

/// <summary>Calls all its listeners at once.</summary>
public sealed class CallController : CallList<Action>
{
    /// <summary>A listener that fails ends the call; the next one begins with the first again.</summary>
    public void Invoke()
    {
        ApplyChanges();
        for (int i = 0; i < activeCount; i++)
            activeItems[i]();
    }

    public static CallController operator +(CallController controller, Action listener)
    {
        controller.AddListener(listener);
        return controller;
    }

    public static CallController operator -(CallController controller, Action listener)
    {
        controller.RemoveListener(listener);
        return controller;
    }
}

/// <summary>Calls all its listeners at once and tells them a value.</summary>
public sealed class CallController<T> : CallList<Action<T>>
{
    /// <inheritdoc cref="CallController.Invoke"/>
    public void Invoke(T value)
    {
        ApplyChanges();
        for (int i = 0; i < activeCount; i++)
            activeItems[i](value);
    }

    public static CallController<T> operator +(CallController<T> controller, Action<T> listener)
    {
        controller.AddListener(listener);
        return controller;
    }

    public static CallController<T> operator -(CallController<T> controller, Action<T> listener)
    {
        controller.RemoveListener(listener);
        return controller;
    }
}
