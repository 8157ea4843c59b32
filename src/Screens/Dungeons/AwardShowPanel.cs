using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>What a floor of the tower pays.</summary>
public sealed partial class AwardShowPanel : UIPanel
{
    public IButton closeButton = null!;
    public IButton bgCloseBt = null!;
    public IButton okBtn = null!;
    public Label titleText = null!;
    public Label hintText = null!;
    public Label butText = null!;
    public LayoutGroup layoutGroup = null!;

    readonly List<RewardItem> cells = [];
    int level;

    public override void Show(object?[] args)
    {
        level = (int)args[0]!;
        base.Show(args);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Dungeon_title_reward");
        hintText.Text = I18n.GetText("Dungeon_des_reward");
        butText.Text = I18n.GetText("Main_btn_ok");
        ShowRewards();
    }

    protected override void OnStart() => CloseOn(closeButton, bgCloseBt, okBtn);

    void ShowRewards()
    {
        var assets = ThisScope.Need<AssetsManager>();
        RewardData[] prizes = [.. ThisScope.Need<DungeonManager>().PrizesOf(assets.TowerDungeonConfigs[level])];
        while (cells.Count < prizes.Length)
            cells.Add(RewardItem.Template().Under(layoutGroup.Node).Need<RewardItem>());
        for (int i = 0; i < cells.Count; i++)
        {
            cells[i].Node.Active = i < prizes.Length;
            if (i < prizes.Length)
                cells[i].ItemShow([RewardLook.Of(prizes[i], assets)]);
        }
        float height = layoutGroup.Preferred.Y;
        layoutGroup.Node.Size = layoutGroup.Node.Size with { Y = height };
        TweenTarget!.Size = TweenTarget.Size with { Y = height + Margin };
    }
}
