namespace Qz.Lanthorn.UI.Util;

/// <summary>Calls that may be missing or fail: the caller goes on, and the log has the error.</summary>
public static class DelegateX
{
    public static void InvokeSafely(this Action? action) => Invoke(action, action);

    public static void InvokeSafely<T>(this Action<T>? action, T t) => Invoke(action, () => action!(t));

    public static void InvokeSafely<T1, T2>(this Action<T1, T2>? action, T1 t1, T2 t2) =>
        Invoke(action, () => action!(t1, t2));

    public static void InvokeSafely<T1, T2, T3>(this Action<T1, T2, T3>? action, T1 t1, T2 t2, T3 t3) =>
        Invoke(action, () => action!(t1, t2, t3));

    public static void InvokeSafely<T1, T2, T3, T4>(
        this Action<T1, T2, T3, T4>? action, T1 t1, T2 t2, T3 t3, T4 t4) =>
        Invoke(action, () => action!(t1, t2, t3, t4));

    static void Invoke(Delegate? action, Action? call)
    {
        if (action == null)
            return;
        try
        {
            call!();
        }
        catch (Exception error)
        {
            Assert.Fail("Exception thrown while invoking {0}. Stack trace:\n{1}\n======End stack trace=====",
                action, error);
        }
    }
}
