using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>All gifts that the album has for its points, as a ladder that grows upwards.</summary>
public sealed partial class SealRewardPanel : UIPanel
{
    public Label titleText = null!;
    public IButton closeBtn = null!;
    public IButton bgCloseBtn = null!;
    public IPageList pageList = null!;

    AssetsManager assetsManager = null!;
    BagManager bagManager = null!;

    List<CodexReward> Rewards => assetsManager.CodexRewardList;

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        bagManager = ThisScope.Need<BagManager>();
        pageList.onItemUpdateAction = ShowCell;
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        pageList.Data(Rewards.Count);
        int shown = bagManager.canPointIDS.Count > 0 ? bagManager.canPointIDS.Min() : bagManager.PointID;
        int cell = Rewards.Count - 1 - Rewards.FindIndex(reward => reward.Id == shown);
        // What comes next is seen above it.
        pageList.MoveToItemByIndex(Math.Max(0, cell - 2));
    }

    protected override void UpdateText()
    {
        base.UpdateText();
        titleText.Text = I18n.GetText("Role_btn_handbook");
        pageList.UpdateList();
    }

    protected override void OnStart() => CloseOn(closeBtn, bgCloseBtn);

    /// <summary>The last reward is on top.</summary>
    void ShowCell(int index, Node node)
    {
        int place = Rewards.Count - 1 - index;
        var row = Rewards[place];
        var cell = node.Need<SealRewardItem>();
        cell.UpdateShow(StateOf(row), row, assetsManager);
        int points = bagManager.bagSaveData.AllIntegral;
        int previous = place == 0 ? 0 : Rewards[place - 1].Points;
        bool isCurrent = points >= previous && (points < row.Points || index == 0);
        float way = row.Points > previous ? (points - previous) / (float)(row.Points - previous) : 1;
        cell.ShowWay(points >= row.Points ? 1 : Math.Clamp(way, 0, 1), isCurrent ? points : null);
        cell.btn.onClick.SetListener(() => Claim(row.Id, index));
    }

    Milestone.State StateOf(CodexReward row) =>
        bagManager.canPointIDS.Contains(row.Id) ? Milestone.State.Ready
        : bagManager.bagSaveData.IntegralIDs.Contains(row.Id) ? Milestone.State.Claimed
        : Milestone.State.Ahead;

    void Claim(int id, int index)
    {
        if (bagManager.GetIntegralReward(id))
            pageList.UpdateItemByIndex(index);
    }
}
