using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class TutorialExecutor : UnbuiltExecutor
{
    public const int MSG_Tutorial_nextStep = 1;

    public override EUILayer UILayer => EUILayer.pop;
}
