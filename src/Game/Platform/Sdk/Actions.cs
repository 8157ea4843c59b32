namespace Velloway.Ostrel;

/// <summary>
/// Callbacks that wait for the platform's answer. Each runs once at most; a finished advertisement also drops the older
/// callbacks of its kind, so that none of them can pay later.
/// </summary>
public sealed class Actions
{
    readonly Dictionary<string, FlattenAction> actions = [];
    readonly OrderedDictionary<string, List<string>> oneshotActionIds = [];

    /// <summary>Returns the id that goes out with the request.</summary>
    public string _AddAction(FlattenAction action)
    {
        string id = Guid.NewGuid().ToString();
        actions.Add(id, action);
        return id;
    }

    public void _AddOneshotActioId(string category, string id)
    {
        if (!oneshotActionIds.TryGetValue(category, out var ids))
            oneshotActionIds[category] = ids = [];
        ids.Add(id);
    }

    public void _Result(string result)
    {
        var payload = CallbackPayload.FromJson(result);
        try
        {
            PopActionFromPayload(payload)?.CallOk(payload.value ?? "");
        }
        finally
        {
            RemoveInvalidCallbacks(payload);
        }
    }

    FlattenAction? PopActionFromPayload(CallbackPayload payload)
    {
        if (payload.identifier != null && actions.Remove(payload.identifier, out var action))
            return action;
        return null;
    }

    void RemoveInvalidCallbacks(CallbackPayload payload)
    {
        if (payload.value is not ("COMPLETE" or "REWARD") || payload.identifier == null)
            return;
        foreach (var (category, ids) in oneshotActionIds)
        {
            if (!ids.Contains(payload.identifier))
                continue;
            foreach (string id in ids)
                actions.Remove(id);
            oneshotActionIds.Remove(category);
            return;
        }
    }
}
