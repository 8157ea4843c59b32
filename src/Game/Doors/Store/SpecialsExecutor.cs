using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>SpecialsPanel</c>. No button of the game leads there yet.</summary>
public sealed class SpecialsExecutor : UIExecutor
{
    /// <summary>A costume was bought.</summary>
    public const int MSG_Update = 1;

    public override EUILayer UILayer => EUILayer.center;

    public override bool Escape() => Close(destroy: false);
}
