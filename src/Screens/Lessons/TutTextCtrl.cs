using System.Numerics;
using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>The guide, a small drone, and what it says, letter by letter.</summary>
public sealed class TutTextCtrl : Component
{
    const float LetterTime = 0.025f;
    const float MaxWidth = 640;

    /// <summary>What the speech box adds to its text.</summary>
    const float MarginX = 90;
    const float MarginY = 64;

    Action? endClickAction;
    bool isTyping;

    public required Node Bubble { get; init; }
    public required TextBlend GuideText { get; init; }

    public static TutTextCtrl In(Node parent, float x, float y)
    {
        const float BubbleX = -270;
        var guide = parent.Box(x, y, 0, 0, "guide").From(0.5f, 0);
        guide.Effect(Drone.Make, -385, -40, 1.15f);
        var bubble = guide.Picture("speech", BubbleX, 0, MaxWidth, 140).Node;
        bubble.Pivot = new(0, 0);
        var text = bubble.Box(0, 0, MaxWidth, 80, "text").Add(new TextBlend
        {
            Face = Interface.Faces.Title(32),
            Size = 32,
            Colour = Palette.Text,
            Outline = SKColors.Transparent,
            Across = Side.Start,
        });
        return guide.Add(new TutTextCtrl { Bubble = bubble, GuideText = text });
    }

    /// <param name="clickCall">What the tap after the last letter does.</param>
    public void InitDisplay(string? text, Action? clickCall)
    {
        Node.Active = true;
        endClickAction = clickCall;
        GuideText.Text = text;
        GuideText.SetLayoutWithFixed(e_Direction.Horizontal, MaxWidth);
        Bubble.Size = GuideText.Node.Size + new Vector2(MarginX, MarginY);
        isTyping = true;
        GuideText.PlayEffect(() => isTyping = false, LetterTime);
    }

    public void Hide() => Node.Active = false;

    /// <summary>The first tap shows the whole text, the next one goes on.</summary>
    public void Tap()
    {
        if (isTyping)
            GuideText.EffectEnd();
        else
            endClickAction?.Invoke();
    }
}
