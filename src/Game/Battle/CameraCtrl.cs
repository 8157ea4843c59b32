using Brast;

namespace Marrowfel;

/// <summary>Turns places on the screen into places of the battle.</summary>
public sealed class CameraCtrl : AbstractUtility
{
    protected override void OnInit()
    {
    }
}
