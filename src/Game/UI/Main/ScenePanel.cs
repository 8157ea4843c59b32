using Brast.UI;

namespace Marrowfel.UI;

/// <summary>What is shown over the battle.</summary>
public sealed partial class ScenePanel : UIPanel;
