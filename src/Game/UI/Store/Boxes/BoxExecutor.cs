namespace Marrowfel.UI;

/// <summary>Opens <see cref="BoxPanel"/>.</summary>
public sealed class BoxExecutor : TabExecutor
{
    public const int Msg_Close = 1;

    /// <summary>The player has got boxes.</summary>
    public const int Msg_UpdateBox = 2;

    public override Type PanelType => typeof(BoxPanel);

    /// <summary>Skips the opening of a box first, as a tap does.</summary>
    public override bool Escape()
    {
        if (GetPanel() is not BoxPanel { opening.IsRunning: true } panel)
            return base.Escape();
        panel.opening.End();
        return true;
    }
}
