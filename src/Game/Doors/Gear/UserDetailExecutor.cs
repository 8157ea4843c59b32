using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>UserDetailPanel</c>.</summary>
public sealed class UserDetailExecutor : UIExecutor
{
    /// <summary>Another turret was selected.</summary>
    public const int Msg_ChangeBatter = 1;

    /// <summary>A limit was broken, and the next level can be had.</summary>
    public const int Msg_LevelUpImmediately = 2;

    public override EUILayer UILayer => EUILayer.center;

    public override bool Escape() => Close(destroy: false);
}
