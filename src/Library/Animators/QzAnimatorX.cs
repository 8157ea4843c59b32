using Marrowfel.UI;

namespace Qz.Lanthorn.UI.Util;

/// <summary>For layouts that may lack the animators.</summary>
public static class QzAnimatorX
{
    /// <summary>Without animators the callback comes at once.</summary>
    public static void PlayAllSafely(this QzAnimatorTotalCommander? commander, Action? callback)
    {
        if (commander == null)
            callback.InvokeSafely();
        else
            commander.PlayAll(callback);
    }

    public static void StopAllSafely(this QzAnimatorTotalCommander? commander) => commander?.StopAll();
}
