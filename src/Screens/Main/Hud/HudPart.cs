using Brast;

namespace Marrowfel.UI;

/// <summary>A part of the main screen that finds what it shows in the game's managers.</summary>
public abstract class HudPart : MonoBase
{
    protected sealed override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    protected T Need<T>() where T : class => ThisScope.Need<T>();
}
