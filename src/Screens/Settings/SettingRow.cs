using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A setting that is on or off; the whole row can be tapped.</summary>
public sealed class SettingRow : Component
{
    string textKey = "";
    Func<bool> isOn = static () => false;

    public required Label Name { get; init; }
    public required Switch Switch { get; init; }
    public required IButton Button { get; init; }

    public void Bind(string textKey, Func<bool> isOn, Action<bool> change)
    {
        this.textKey = textKey;
        this.isOn = isOn;
        Button.onClick.AddListener(Toggle);
        Switch.Button.onClick.AddListener(Toggle);

        void Toggle()
        {
            change(!isOn());
            Refresh();
        }
    }

    public void Refresh()
    {
        Name.Text = I18n.GetText(textKey);
        Switch.Show(isOn(), I18n.GetText(isOn() ? "Setting_text_on" : "Setting_text_off")!);
    }
}
