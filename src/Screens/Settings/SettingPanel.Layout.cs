using System.Numerics;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

partial class SettingPanel
{
    const float Width = 860;
    const float Inside = Width - 72;
    const float RowHeight = 112;
    const float RowStep = RowHeight + 14;
    const float ButtonStep = 124;

    /// <summary>Above the first row, and below the last line.</summary>
    const float Head = 74;
    const float Foot = 96;

    /// <summary>With all buttons; the window is lower without them.</summary>
    const float Height = Head + 7 * RowStep + 3 * ButtonStep + Foot;

    public static Node Template()
    {
        var root = Kit.Popup<SettingPanel>(out var panel);
        var window = root.Window(Width, Height, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.bgClose.Node.Need<MainButton>().Enabled = false;          // an offer isn't what one comes here for
        panel.TweenTarget = window;
        var rows = window.Box(0, -Head - RowHeight / 2, 0, 0, "rows").From(0.5f, 1);
        panel.bgmRow = SwitchRow(rows, 0, "music");
        panel.fxRow = SwitchRow(rows, 1, "sound");
        panel.backgroundRow = SwitchRow(rows, 2, "offline");
        panel.shakeRow = SwitchRow(rows, 3, "shake");
        panel.smoothRow = SwitchRow(rows, 4, "play");
        panel.screenRow = SwitchRow(rows, 5, "screen");
        panel.lanText = Row(rows, 6, "language", 300, out var language);
        panel.lanBtn = language.Node.Button(ButtonColour.Blue, 218, 3, 320, 96, out panel.lanValueText, "next", 28);
        panel.rateBtn = Link(window, "star", out panel.rateText);
        panel.reportBtn = Link(window, "feedback", out panel.reportText);
        panel.privacyBtn = Link(window, "document", out panel.privacyText);
        panel.tosBtn = Link(window, "document", out panel.tosText);
        panel.noAdBtn = window.Button(ButtonColour.Orange, 0, Foot + 58, 560, 110, out panel.noAdText, "video", 32)
            .From(0.5f, 0);
        panel.versionText = window.Text(0, 62, 600, 22, side: Side.Middle).From(0.5f, 0);
        return root;
    }

    static SettingRow SwitchRow(Node rows, int place, string icon)
    {
        var name = Row(rows, place, icon, 460, out var card);
        return card.Node.Add(new SettingRow
        {
            Name = name,
            Button = card.Pressable(),
            Switch = card.Node.Switch(302, 3),
        });
    }

    static Label Row(Node rows, int place, string icon, float room, out Image card)
    {
        card = rows.Card(0, -place * RowStep, Inside, RowHeight);
        card.Node.Icon(icon, -326, 3, 76);
        return card.Node.Heading(room / 2 - 268, 3, room, 32);
    }

    static IButton Link(Node window, string icon, out Label text) =>
        window.Button(ButtonColour.Violet, 0, 0, Inside / 2 - 8, 110, out text, icon, 32).From(0.5f, 0);

    /// <summary>Two in a line above the last button; those without a page leave no gap.</summary>
    void ShowPages(Settings settings)
    {
        (IButton Button, string Address)[] links =
        [
            (rateBtn, settings.RateUrl), (reportBtn, settings.FeedbackUrl),
            (privacyBtn, settings.PrivacyUrl), (tosBtn, settings.TermsUrl),
        ];
        foreach (var (button, address) in links)
            button.Node.Active = address != "";
        var shown = Array.FindAll(links, link => link.Address != "");
        int lines = (shown.Length + 1) / 2;
        TweenTarget!.Size = new Vector2(Width, Height - (2 - lines) * ButtonStep);
        for (int i = 0; i < shown.Length; i++)
        {
            float x = (i % 2 - 0.5f) * (Inside / 2 + 8);
            float y = Foot + 58 + (lines - i / 2) * ButtonStep;
            shown[i].Button.Node.Anchored = new Vector2(x, y);
        }
    }
}
