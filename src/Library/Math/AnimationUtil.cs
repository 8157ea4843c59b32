using Host;

namespace Utility;

/// <summary>Calls back whenever a figure passes a moment of a clip.</summary>
public static class AnimationUtil
{
    public static void AddStartEvent(Puppet animator, string clipName, Action call) =>
        AddEventWithTime(animator, clipName, 0, call);

    public static void AddEndEvent(Puppet animator, string clipName, Action call) =>
        AddEventWithTime(animator, clipName, animator.LengthOf(clipName), call);

    /// <summary>The moment is marked on the clip, which all figures of a kind share; only this one calls.</summary>
    public static void AddEventWithTime(Puppet animator, string clipName, float time, Action call)
    {
        if (GetAnimationClip(animator, clipName) is not { } clip)
        {
            Log.Error(clipName + ",该动画未找到!");
            return;
        }
        string moment = FormattableString.Invariant($"at {time}");
        if (!clip.Events.Contains((time, moment)))
            clip.Event(time, moment);
        animator.Happened += name =>
        {
            if (name == moment && animator.Playing == clipName)
                call();
        };
    }

    public static Movement? GetAnimationClip(Puppet animator, string clipName) => animator.Rig?.FindClip(clipName);
}
