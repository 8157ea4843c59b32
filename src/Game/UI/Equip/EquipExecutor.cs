namespace Marrowfel.UI;

/// <summary>Opens <see cref="EquipPanel"/>.</summary>
public sealed class EquipExecutor : TabExecutor
{
    public const int Msg_Close = 1;

    /// <summary>The team has changed.</summary>
    public const int Msg_UpdateRole = 2;

    public override Type PanelType => typeof(EquipPanel);

    /// <summary>What is told about a piece closes first.</summary>
    public override bool Escape()
    {
        if (GetPanel() is not EquipPanel { eqInfo.Node.Active: true } panel)
            return base.Escape();
        panel.eqInfo.Close();
        return true;
    }
}
