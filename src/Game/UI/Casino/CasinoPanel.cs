using Brast.UI;

namespace Marrowfel.UI;

/// <summary>The slot machine below the battle.</summary>
public sealed partial class CasinoPanel : UIPanel;
