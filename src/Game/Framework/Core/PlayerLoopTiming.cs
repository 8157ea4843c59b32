namespace Brast;

/// <summary>The moments at which a scope calls its objects. A tick lies two after the update that it follows.</summary>
public enum PlayerLoopTiming
{
    Initialized,
    Start,
    FixedUpdate,
    Update,
    LateUpdate,
    Tick,
    LateTick,
}
