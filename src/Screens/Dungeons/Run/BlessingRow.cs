using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A blessing in a line of a list.</summary>
public sealed class BlessingRow : Component
{
    public required Image Icon { get; init; }
    public required Label Name { get; init; }
    public required Label Effect { get; init; }

    public void Show(IntensifyClass buff)
    {
        Icon.Sprite = Kit.Sprite($"icon/{buff.icon}");
        (Name.Text, Effect.Text) = Describe(buff);
    }

    /// <summary>Its text holds the name, and the effect in a second line.</summary>
    internal static (string Name, string Effect) Describe(IntensifyClass buff)
    {
        string[] lines = I18n.GetFormattedText(buff.des, Amount(buff)).Split('\n');
        return (lines[0], lines[^1]);
    }

    /// <summary>The texts of most have the sign of percents themselves.</summary>
    static string Amount(IntensifyClass buff) => buff.intensifyType switch
    {
        IntensifyType.AtkSpeed => Written.Percent(MathF.Round(100 * buff.value)),
        IntensifyType.WeaponAtk => Written.Number(MathF.Round(buff.value)),
        _ => Written.Number(buff.ShowValue),
    };
}
