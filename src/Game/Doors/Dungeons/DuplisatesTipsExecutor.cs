using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>DuplisatesTipsPanel</c>.</summary>
public sealed class DuplisatesTipsExecutor : UIExecutor
{
    // What it shows: a dungeon's last haul, or a text. Each comes with its payload.
    public const int Haul = 0;
    public const int Rules = 1;
    public const int Text = 2;

    public override EUILayer UILayer => EUILayer.pop;

    public override bool Escape() => Close(destroy: false);

    /// <summary>What there is to know about a dungeon.</summary>
    public void ShowText(string? text) => Show(Text, text);
}
