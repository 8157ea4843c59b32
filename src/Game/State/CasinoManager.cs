using Brast;

namespace Marrowfel;

/// <summary>Draws what the slot machine gives.</summary>
public sealed class CasinoManager : AbstractSystem
{
    protected override void OnInit()
    {
    }
}
