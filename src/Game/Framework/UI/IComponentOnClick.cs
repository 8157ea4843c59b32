namespace Brast.UI;

/// <summary>A handler of a button; it is told nothing but that it happened.</summary>
public delegate void OnClickDelegete();

/// <summary>The handlers of one kind of button event, in the order in which they were added.</summary>
public sealed class IComponentOnClick
{
    OnClickDelegete? onclick;

    public bool IsHeard => onclick != null;

    public void AddListener(OnClickDelegete action) => onclick += action;

    /// <summary>The only one from now on: for cells that show one thing after another.</summary>
    public void SetListener(OnClickDelegete action) => onclick = action;

    public void RemoveAllListeners() => onclick = null;

    public void Invoke() => onclick?.Invoke();
}
