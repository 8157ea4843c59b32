using Host;

namespace Marrowfel.UI;

/// <summary>
/// A text that is written letter by letter and gives its box the size that it needs. It may read from either side.
/// </summary>
public sealed class TextBlend : Label
{
    /// <summary>Seconds for a letter.</summary>
    public const float INTERVAL = 0.08f;

    /// <summary>Room that a layout adds to the text.</summary>
    const float preferredOff = 2;

    Action? effectCall;
    float interval;
    float time;
    bool isWriting;

    public TextBlend() => Wrap = true;

    /// <summary>On one line.</summary>
    public float preferredWidth => PreferredAt(float.PositiveInfinity).X;

    /// <summary>With lines as long as the box is wide.</summary>
    public float preferredHeight => PreferredAt(Node.Size.X).Y;

    /// <summary>Writes the text anew. The first letter is there at once.</summary>
    /// <param name="call">When the last letter has had its time too; a new start forgets it.</param>
    public void PlayEffect(Action? call, float interval = INTERVAL)
    {
        effectCall = call;
        this.interval = interval;
        time = 0;
        isWriting = true;
        Write();
    }

    /// <summary>Shows the whole text; the call comes in the next frame.</summary>
    public void EffectEnd()
    {
        VisibleLetters = int.MaxValue;
        time = float.PositiveInfinity;
    }

    /// <summary>Makes the box as long as the text along one axis.</summary>
    public void SetLayout(e_Direction axis) => SetLength(axis, PreferredLength(axis) + preferredOff);

    public void SetAllLayout()
    {
        SetLayout(e_Direction.Horizontal);
        SetLayout(e_Direction.Vertical);
    }

    /// <summary>
    /// The same up to a limit; along the other axis the box gets as long as the text then needs.
    /// </summary>
    public void SetLayoutWithFixed(e_Direction axis, float maxValue)
    {
        var other = axis == e_Direction.Horizontal ? e_Direction.Vertical : e_Direction.Horizontal;
        SetLength(axis, MathF.Min(PreferredLength(axis), maxValue));
        SetLength(other, PreferredLength(other));
    }

    protected override void Update(float dt)
    {
        if (!isWriting)
            return;
        time += dt;
        Write();
    }

    void Write()
    {
        isWriting = time < Letters * interval;
        VisibleLetters = isWriting ? 1 + (int)(time / interval) : int.MaxValue;
        if (isWriting)
            return;
        var call = effectCall;
        effectCall = null;
        call?.Invoke();
    }

    float PreferredLength(e_Direction axis) => axis == e_Direction.Horizontal ? preferredWidth : preferredHeight;

    void SetLength(e_Direction axis, float length) =>
        Node.Size = axis == e_Direction.Horizontal ? Node.Size with { X = length } : Node.Size with { Y = length };
}
