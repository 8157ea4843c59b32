using Brast;
using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet, so the game goes on at once.</summary>
public sealed class OpeningAnimationExecutor : UnbuiltExecutor
{
    public override EUILayer UILayer => EUILayer.top;

    public override void Show(params object?[] args) => ThisScope.Need<SceneManager>().CheckBattleStartAdditions();
}
