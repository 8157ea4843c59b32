using Brast.UI;

namespace Marrowfel.UI;

/// <summary>The tabs at the bottom.</summary>
public sealed partial class GuidePanel : UIPanel;
