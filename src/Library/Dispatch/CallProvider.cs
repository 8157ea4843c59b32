using Orvane_Tools.Core;

namespace Orvane_Tools.Components;

/// <summary>
/// Calls whoever wants to do something in every frame, without a component of one's own. For the main thread.
/// </summary>
public sealed partial class CallProvider : SingletonBehaviour<CallProvider>
{
    readonly CallController fixedUpdateController = new();
    readonly CallController onGuiController = new();
    readonly CallController updateController = new();
    readonly PeriodicCalls periodicCalls = new();

    /// <summary>
    /// Milliseconds a frame for all periodic listeners together. None is called before this was set for the first time.
    /// </summary>
    public static float MaxPeriodicUpdateDuration
    {
        get => Instance.periodicCalls.MaxDuration;
        set => Instance.periodicCalls.MaxDuration = value;
    }

    /// <summary>Once a frame. A listener that fails keeps those behind it from being called.</summary>
    public static void AddUpdateListener(Action listener) => Instance.updateController.AddListener(listener);

    public static void RemoveUpdateListener(Action listener) => Instance.updateController.RemoveListener(listener);

    /// <summary>Always after the same time, however long frames take.</summary>
    public static void AddFixedUpdateListener(Action listener) => Instance.fixedUpdateController.AddListener(listener);

    public static void RemoveFixedUpdateListener(Action listener) =>
        Instance.fixedUpdateController.RemoveListener(listener);

    /// <summary>When everything has moved and is about to be painted.</summary>
    public static void AddOnGuiListener(Action listener) => Instance.onGuiController.AddListener(listener);

    public static void RemoveOnGuiListener(Action listener) => Instance.onGuiController.RemoveListener(listener);

    /// <summary>
    /// In turns with the other periodic listeners, as far as the time of a frame allows: for work that may wait.
    /// </summary>
    public static void AddPeriodicUpdateListener(Action listener) => Instance.periodicCalls.Add(listener);

    public static void RemovePeriodicUpdateListener(Action listener) => Instance.periodicCalls.Remove(listener);

    protected override void Update(float dt)
    {
        updateController.Invoke();
        periodicCalls.Run();
    }

    protected override void FixedStep(float dt) => fixedUpdateController.Invoke();

    protected override void LateUpdate(float dt) => onGuiController.Invoke();
}
