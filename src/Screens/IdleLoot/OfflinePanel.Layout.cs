using Host;

namespace Marrowfel.UI;

partial class OfflinePanel
{
    const float Width = 920;
    const float Inside = Width - 72;
    const float Height = 1130;

    /// <summary>The line of the quick collection, without which the window is lower.</summary>
    const float QuickHeight = 126;

    public static Node Template()
    {
        var root = Kit.Popup<OfflinePanel>(out var panel);
        var window = root.Window(Width, Height, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        var content = window.Box(0, 0, 0, 0, "content").From(0.5f, 1);
        SleepingHero.In(content.Pane(0, -230, Inside, 300));
        panel.AddTime(content);
        panel.coins = IncomeCard.In(content, "coin", 1, -290, -652);
        panel.dust = IncomeCard.In(content, "dust", 3, 0, -652);
        panel.stones = IncomeCard.In(content, "stone", 2, 290, -652);
        panel.AddButtons(content);
        return root;
    }

    void AddTime(Node content)
    {
        awayText = content.Heading(0, -422, Inside, 28);
        timeFill = content.Bar(0, -478, Inside, 44, "blue", out guideText2);
    }

    void AddButtons(Node content)
    {
        const float Half = 406;
        const float Side = (Inside - Half) / 2;
        adBtn = content.Button(ButtonColour.Sponsor, -Side, -878, Half, 132, out adText, "video", 36);
        adBtn.Node.Add(new VideoButton { Place = EventManager.VL_offline_reward });
        okBtn = content.Button(ButtonColour.Green, Side, -878, Half, 132, out okText, size: 46);
        var quick = content.Box(0, -1024, Inside, 104, "quick");
        quickHint = quick.Paragraph(-Side, 0, Half - 20, 96, 22);
        quickHint.Up = Host.Side.Middle;
        quickBtn = quick.PriceButton(
            ButtonColour.Orange, Side, 0, Half, 104, out quickText, out var price, out _, "diamond");
        price.Text = $"{ProfitManager.ImmediatelyCost}";
    }
}
