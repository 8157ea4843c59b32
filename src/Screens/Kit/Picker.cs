using System.Globalization;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Lets the player choose how many: minus, the number, plus, All. Plus and minus go on while held.</summary>
public sealed class Picker : Component
{
    const float Patience = 1;
    const float Pause = 0.075f;

    public required IButton jianBtn { get; init; }
    public required IButton addBtn { get; init; }
    public required IButton allBtn { get; init; }
    public required Label valueText { get; init; }
    public required Label allText { get; init; }

    /// <summary>The most that can be had now; it may change while the player chooses.</summary>
    public Func<int> Most { get; set; } = static () => 1;

    /// <summary>Another number was chosen.</summary>
    public Action Changed { get; set; } = static () => { };

    public int Number { get; private set; } = 1;

    public static Picker In(Node parent, float y)
    {
        var row = parent.Box(0, y, 0, 0, "picker");
        return row.Add(new Picker
        {
            jianBtn = row.IconButton(ButtonColour.Blue, "minus", -240, 0, 104, 0.5f),
            valueText = row.Well(-90, 0, 164, 96).Node.Heading(0, 0, 150, 40, side: Side.Middle),
            addBtn = row.IconButton(ButtonColour.Blue, "plus", 60, 0, 104, 0.5f),
            allBtn = row.Button(ButtonColour.Violet, 212, 0, 160, 104, out var all, size: 32),
            allText = all,
        });
    }

    public void UpdateText() => allText.Text = I18n.GetText("Main_btn_all");

    /// <summary>Begins anew.</summary>
    public void Reset(int number = 1)
    {
        Number = number;
        Refresh();
    }

    /// <summary>Shows the number, which may no longer be within reach.</summary>
    public void Refresh()
    {
        int most = Math.Max(1, Most());
        Number = Math.Clamp(Number, 1, most);
        valueText.Text = Number.ToString(CultureInfo.InvariantCulture);
        jianBtn.Paint(Number > 1 ? ButtonColour.Blue : ButtonColour.Grey);
        addBtn.Paint(Number < most ? ButtonColour.Blue : ButtonColour.Grey);
    }

    protected override void Created()
    {
        allBtn.onClick.AddListener(() => Change(int.MaxValue));
        addBtn.Node.Add(new HoldRepeat { Step = () => Change(1), Patience = Patience, Pause = Pause });
        jianBtn.Node.Add(new HoldRepeat { Step = () => Change(-1), Patience = Patience, Pause = Pause });
    }

    /// <summary>False when nothing changed.</summary>
    bool Change(int change)
    {
        int before = Number;
        Number = (int)Math.Clamp((long)Number + change, 1, Math.Max(1, Most()));
        Refresh();
        if (Number == before)
            return false;
        Changed();
        return true;
    }
}
