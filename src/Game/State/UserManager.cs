using Brast;

namespace Marrowfel;

/// <summary>Keeps the player's settings.</summary>
public sealed class UserManager : AbstractModel
{
    /// <summary>Whether the player began with this version of the game.</summary>
    public bool NewUser => true;

    protected override void OnInit()
    {
    }
}
