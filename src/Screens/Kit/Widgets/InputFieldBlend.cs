using Host;

namespace Marrowfel.UI;

/// <summary>
/// A line that the player writes, from either side. Press it to begin; a press elsewhere or Enter ends it.
/// </summary>
public sealed class InputFieldBlend : Component, IPress, ITypist
{
    /// <summary>Seconds for which the caret is seen, and then isn't.</summary>
    const float m_CaretBlinkRate = 0.85f;

    public required TextBlend textComponent { get; init; }

    /// <summary>Stands there while nothing is written.</summary>
    public required TextBlend placeholder { get; init; }

    /// <summary>How many letters there may be; 0 is any number.</summary>
    public int m_CharacterLimit;

    Action<string>? changed;
    Action<string>? submitted;
    string text = "";
    bool hasCaret;

    bool HasFocus => Stage.Typist == this;

    public void InitPlaceHolder(string value) => placeholder.Text = value;

    public void AddValueChangedListener(Action<string> action) => changed += action;

    /// <summary>When the player has finished.</summary>
    public void AddSubmitListener(Action<string> action) => submitted += action;

    public void Clear() => Write("");

    public void Type(string typed)
    {
        if (typed == ITypist.End)
            Leave();
        else if (typed != ITypist.Erase)
            Write(text + typed);
        else if (text != "")
            Write(text[..^(char.IsLowSurrogate(text[^1]) ? 2 : 1)]);
    }

    public void Down(Pointer pointer)
    {
    }

    public void Up(Pointer pointer) => Stage.Typist = this;

    public void Exit(Pointer pointer)
    {
    }

    protected override void Update(float dt)
    {
        if (HasFocus && Stage.Pointer.PressedOn?.IsWithin(Node) != true)
            Leave();
        ShowCaret(HasFocus && Stage.Time % (2 * m_CaretBlinkRate) < m_CaretBlinkRate);
        placeholder.Node.Active = text == "" && !HasFocus;
    }

    void ShowCaret(bool isShown)
    {
        if (hasCaret == isShown)
            return;
        hasCaret = isShown;
        textComponent.Text = isShown ? text + "|" : text;
    }

    void Leave()
    {
        Stage.Typist = null;
        submitted?.Invoke(text);
    }

    void Write(string value)
    {
        if (m_CharacterLimit > 0 && value.Length > m_CharacterLimit)
            return;
        text = value;
        hasCaret = false;
        textComponent.Text = text;
        changed?.Invoke(text);
    }
}
