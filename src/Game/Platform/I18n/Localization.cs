using Host;

namespace OrvaneSDK.Internationalization;

/// <summary>Keeps the label on the same node at the text of a key, also when the language changes.</summary>
public sealed class Localization : Component
{
    string? key;

    /// <summary>No key clears the label.</summary>
    public string? Key
    {
        get => key;
        set
        {
            key = value;
            RefreshText();
        }
    }

    /// <summary>Another source than the game's own texts.</summary>
    public string? ExtName { get; init; }

    /// <summary>A missing key shows nothing instead of being an error.</summary>
    public bool ImmuneError { get; init; }

    /// <summary>Shows the text in its own way, in place of the label.</summary>
    public Action<Localization, string?>? TransformText { get; init; }

    public void RefreshText()
    {
        if (!Enabled || Node == null)
            return;
        string? text = FindText();
        if (TransformText != null)
            TransformText(this, text);
        else if (Node.Get<Label>() is { } label)
            label.Text = text ?? "";
    }

    public void OnConfiguresChange(IConfigures configures)
    {
        if (configures.LanguageChange)
            RefreshText();
    }

    protected override void Start() => RefreshText();

    string? FindText()
    {
        if (string.IsNullOrEmpty(key))
            return null;
        return ImmuneError ? I18n.GetTextOrNull(key, ExtName) : I18n.GetText(key, ExtName);
    }
}
