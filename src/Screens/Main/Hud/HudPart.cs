using Brast;
using Brast.UI;

namespace Marrowfel.UI;

/// <summary>A part of the main screen that finds what it shows in the game's managers.</summary>
public abstract class HudPart : MonoBase
{
    protected sealed override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    protected T Need<T>() where T : class => ThisScope.Need<T>();

    /// <summary>A press on something that only shows a state says what it means.</summary>
    protected void Explain(IButton sign, string key) =>
        sign.onClick.AddListener(() => Need<TipsExecutor>().Tell(key));
}
