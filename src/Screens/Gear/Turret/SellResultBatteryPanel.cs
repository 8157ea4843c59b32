using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Asks before another battery takes the place of the running one, whose rest is lost.</summary>
public sealed class SellResultBatteryPanel : Question
{
    string oldValue = "";
    string newValue = "";

    protected override string? Text => I18n.GetFormattedText(
        "Main_btn_batterytips", I18n.GetText(oldValue), I18n.GetText(newValue));

    public static Node Template() => Template<SellResultBatteryPanel>(out _);

    public override void Show(object?[] args)
    {
        (oldValue, newValue, agreed) = ((string)args[0]!, (string)args[1]!, (Action?)args[2]);
        base.Show(args);
    }
}
