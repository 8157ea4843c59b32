using Host;

namespace Marrowfel.UI;

partial class DuplicatesTypePanel
{
    public static Node Template()
    {
        var root = Kit.Popup<DuplicatesTypePanel>(out var panel);
        var window = root.Window(920, 940, out panel.duplicatesName, out panel.closeBtn, out panel.bgClose, "blue");
        panel.TweenTarget = window;
        panel.view = window.Pane(0, 264, 848, 270);
        panel.hint = window.IconButton(ButtonColour.Violet, "info", 364, 346, 72, 0.5f);
        panel.AddHaul(window.Card(0, 10, 848, 190, "violet").Node);
        panel.keyIcon = window.Icon("key", -380, -140, 64);
        panel.intoNumber = window.Heading(-170, -140, 340, 28);
        panel.countdown = DungeonClock.In(window, 424, -140, 400, isOnCream: true);
        panel.saoDangButton = PriceTag.In(window, -222, -280, 400, 136, 40);
        panel.intoButton = PriceTag.In(window, 222, -280, 400, 136, 40);
        panel.saoDangTishi = window.Text(0, -386, 840, 25, side: Side.Middle);
        return root;
    }

    void AddHaul(Node card)
    {
        awardText = card.Heading(-196, 40, 400, 28);
        lastInfo = card.Text(-196, -20, 400, 25);
        Droptype = card.Text(-86, -20, 620, 25);
        boxIcon = card.Icon("diamond", 60, 0, 120);
        awardNumber = card.Heading(264, 0, 276, 74);
        rewardItems = PrizeRow.In(card, 320, 0, 140);
    }
}
