using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Who can be drawn, and how likely it is.</summary>
public sealed partial class RolelLotteryInfoPanel : UIPanel
{
    const int Rules = 5;

    public Label panleText = null!;
    public Label[] titlevalueText = [];
    public IButton closeBtn = null!;
    public IButton bgBtn = null!;

    protected override void UpdateText()
    {
        panleText.Text = I18n.GetText("Dungeon_title_reward");
        for (int i = 0; i < Rules; i++)
            titlevalueText[i].Text = I18n.GetText($"Role_des_enlisttip{i + 1}");
    }

    protected override void OnStart() => CloseOn(closeBtn, bgBtn);
}
