using Brast;

namespace Marrowfel;

/// <summary>Knows which lessons the player has had.</summary>
public sealed class TutorialManager : AbstractSystem
{
    protected override void OnInit()
    {
    }
}
