using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>The health of a boss, large and at the top of the screen.</summary>
public sealed partial class BossBar : Component
{
    public required DrainingBar Bar { get; init; }
    public required Label Name { get; init; }
    public required Label Value { get; init; }
    public required Image Icon { get; init; }

    /// <summary>What the bar belongs to. A hoard is golden: it can't be beaten, only robbed.</summary>
    public void Show(Func<string?> name, bool isHoard)
    {
        Node.Active = true;
        Name.Say(name);
        Icon.Sprite = Kit.Sprite(isHoard ? "icon/coin" : "icon/abyss");
        Bar.Fill.Sprite = Kit.Sprite(isHoard ? "bar/yellow" : "bar/red");
        Bar.Begin(isHoard ? 0 : 1);
    }

    /// <param name="text">What stands on the bar; without one the percentage that is left.</param>
    public void Fill(float part, string? text)
    {
        Bar.Show(part);
        Value.Say(() => text ?? Written.Percent(MathF.Ceiling(part * 100)));
    }
}
