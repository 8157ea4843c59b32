using System.Globalization;
using System.Numerics;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Asks before gear is taken apart, and says how many stones that gives.</summary>
public sealed class SellConfirm2Panel : Question
{
    public Label guide2Text = null!;

    int stones;

    protected override string? Text => I18n.GetText("Pack_des_breakdown");

    public static Node Template()
    {
        var root = Template<SellConfirm2Panel>(out var panel);
        panel.TweenTarget!.Size += new Vector2(0, 84);
        panel.guide2Text = panel.TweenTarget!.Capsule("stone", 0, 216, 260, 76, out _);
        panel.guide2Text.Node.Parent!.From(0.5f, 0);
        return root;
    }

    public override void Show(object?[] args)
    {
        (agreed, stones) = ((Action?)args[0], (int)args[1]!);
        base.Show(args);
    }

    protected override void UpdateText()
    {
        base.UpdateText();
        guide2Text.Text = stones.ToString(CultureInfo.InvariantCulture);
    }
}
