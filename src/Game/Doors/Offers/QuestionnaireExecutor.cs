using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>QuestionnairePanel</c>.</summary>
public sealed class QuestionnaireExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
