using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Explains a battery: what it does, and the three numbers that count.</summary>
public sealed class BatteryInfo : Component
{
    const float Width = 928;
    const float Height = 280;

    public required IButton tipsCloseBtn { get; init; }
    public required Label tipsTitle { get; init; }
    public required Label Description { get; init; }
    public required Label[] describe { get; init; }
    public required Label[] describeValue { get; init; }

    /// <summary>Hidden until it is shown.</summary>
    public static BatteryInfo In(Node parent, float x, float y)
    {
        string[] icons = ["clock", "accuracy", "speed"];
        var card = parent.Card(x, y, Width, Height);
        card.Catches = true;
        var node = card.Node;
        node.Active = false;
        var title = node.Heading(-60, 96, 740, 36);
        var text = node.Paragraph(-20, 34, 820, 70, 25);
        var tiles = icons.Select((icon, i) =>
        {
            float place = (i - 1) * 300;
            node.Icon(icon, place - 110, -70, 68);
            return (Name: node.Text(place + 38, -46, 210, 22), Value: node.Heading(place + 38, -88, 210, 32));
        }).ToArray();
        return node.Add(new BatteryInfo
        {
            tipsCloseBtn = node.CloseButton(Width / 2 - 52, 86, 84),
            tipsTitle = title,
            Description = text,
            describe = [.. tiles.Select(tile => tile.Name)],
            describeValue = [.. tiles.Select(tile => tile.Value)],
        });
    }

    public void Show(BatteryType battery, Item item)
    {
        Node.Active = true;
        Node.MoveLast();
        tipsTitle.Text = I18n.GetText(item.NameDes[0]);
        Description.Text = I18n.GetText(item.Des.FirstOrDefault(""));
        string[] names = ["Main_des_duration", "Main_des_rate", "Main_des_speedup"];
        string?[] values =
        [
            I18n.GetFormattedText("Main_des_min", $"+{battery.Duration}"),
            I18n.GetFormattedText("Main_des_timessecond", battery.Timespeed),
            I18n.GetFormattedText("Main_des_times", Written.Number(battery.Speed)),
        ];
        for (int i = 0; i < names.Length; i++)
            (describe[i].Text, describeValue[i].Text) = (I18n.GetText(names[i]), values[i]);
    }

    public void Hide() => Node.Active = false;

    protected override void Created() => tipsCloseBtn.onClick.AddListener(Hide);
}
