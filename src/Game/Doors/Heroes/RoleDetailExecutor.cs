using Brast.UI;

namespace Marrowfel.UI;

/// <summary>
/// Opens <c>RoleDetailPanel</c> with [string hero, int page]: 0 what the hero can do, 1 gear, 2 stars. "-1" is the first
/// hero that the player owns.
/// </summary>
public sealed class RoleDetailExecutor : UIExecutor
{
    public const int Msg_Close = 6;

    /// <summary>The hero has a new star, or has been unlocked.</summary>
    public const int Msg_UpdataStar = 7;

    /// <summary>There are more fragments.</summary>
    public const int MSG_UpdateFragment = 12;

    /// <summary>Another page dealt with another currency; this one shows its own again.</summary>
    public const int MSG_UpdateResType = 13;

    public override EUILayer UILayer => EUILayer.center;

    public override bool Escape() => base.Escape() || Close(destroy: false);
}
