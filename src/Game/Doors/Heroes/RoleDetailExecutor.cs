using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>RoleDetailPanel</c> with [hero, page]; the hero "-1" is the first that the player owns.</summary>
public sealed class RoleDetailExecutor : UIExecutor
{
    // Its pages.
    public const int Abilities = 0;
    public const int Gear = 1;
    public const int Stars = 2;

    public const int Msg_Close = 6;

    /// <summary>The hero has a new star, or has been unlocked.</summary>
    public const int Msg_UpdataStar = 7;

    /// <summary>There are more fragments.</summary>
    public const int MSG_UpdateFragment = 12;

    /// <summary>Another page dealt with another currency; this one shows its own again.</summary>
    public const int MSG_UpdateResType = 13;

    public override EUILayer UILayer => EUILayer.center;

    public void Show(string hero, int page = Abilities) => base.Show(hero, page);

    public override bool Escape() => base.Escape() || Close(destroy: false);
}
