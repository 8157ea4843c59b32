using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A setting that is on or off; the whole row can be tapped.</summary>
public sealed class SettingRow : Component
{
    string textKey = "";
    Func<bool> isOn = static () => false;
    bool isShownOn;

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
        isShownOn = isOn();
        Switch.Show(isShownOn, I18n.GetText(isShownOn ? "Setting_text_on" : "Setting_text_off")!);
    }

    /// <summary>A window fills the screen a moment after it was asked to, and a key does it without the row.</summary>
    protected override void LateUpdate(float dt)
    {
        if (isShownOn != isOn())
            Refresh();
    }
}
