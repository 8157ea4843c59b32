namespace Host;

/// <summary>One thing of the catalogue: its recipe, and what came out of it for as long as somebody uses it.</summary>
sealed class Asset(string address, Type type, Func<object> make, string[] labels)
{
    readonly Lock gate = new();
    object? made;
    int users;

    /// <summary>On any thread; the first one makes the asset, the others wait. Null when the recipe fails.</summary>
    public object? Take()
    {
        lock (gate)
        {
            users++;
            return made ??= Make();
        }
    }

    public void Release()
    {
        lock (gate)
            users--;
    }

    /// <summary>Lets go of what nobody uses any more.</summary>
    public bool Forget()
    {
        lock (gate)
        {
            if (users > 0 || made == null)
                return false;
            (made as IDisposable)?.Dispose();
            made = null;
            return true;
        }
    }

    public bool Has(Type wanted, string label) => type == wanted && labels.Contains(label);

    object? Make()
    {
        try
        {
            return make();
        }
        catch (Exception error)
        {
            Log.Exception(error, $"asset '{address}' failed to load");
            return null;
        }
    }
}
