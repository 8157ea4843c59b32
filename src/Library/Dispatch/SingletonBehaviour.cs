using Host;

namespace Orvane_Tools.Components;

/// <summary>
/// A component of which a running program has one. Nobody needs to place it: whoever asks for it first gets it made.
/// For the main thread.
/// </summary>
public abstract class SingletonBehaviour<T> : Component where T : SingletonBehaviour<T>, new()
{
    sealed class Holder
    {
        public T? Instance;
    }

    static Holder Held => App.Current.Single<Holder>();

    /// <summary>The one that is on the stage, or a new one.</summary>
    public static T Instance
    {
        get
        {
            var held = Held;
            if (!held.Instance.Gone())
                return held.Instance;
            if (SingletonHelper.IsQuitting)
            {
                throw new InvalidOperationException(
                    "Can't access the singleton instance after it has been destroyed and the application is quitting.");
            }
            held.Instance = Stage.Current.Root.All<T>(hidden: false).Find(placed => !placed.Gone());
            return held.Instance ??= SingletonHelper.Container.Add<T>();
        }
    }

    /// <summary>Whether <see cref="Instance"/> has an answer.</summary>
    public static bool CanAccessInstance => !Held.Instance.Gone() || !SingletonHelper.IsQuitting;

    protected override void Woken()
    {
        var held = Held;
        if (held.Instance.Gone() || held.Instance == this)
        {
            held.Instance = (T)this;
            return;
        }
        Log.Info($"Singleton instance of {GetType().FullName} already exists.");
        Destroy();
    }

    protected override void Destroyed()
    {
        if (Held.Instance == this)
            Held.Instance = null;
    }
}
