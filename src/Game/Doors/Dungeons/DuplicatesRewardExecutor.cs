using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Lists what a run has earned so far, in the popup of all rewards.</summary>
public sealed class DuplicatesRewardExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;
    public override string PanelName => "RewardPanel";

    public void Show(RewardData[] datas) => Show((object?[])datas);

    public override bool Escape() => Close(destroy: false);
}
