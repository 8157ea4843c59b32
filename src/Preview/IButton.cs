/*
 * Turns pointer events into clicks with visual feedback. Down starts a press, and either Up or
 * Exit ends it through Release; Up may raise onClick, Exit does not. The handlers only set a
 * target colour and a timer, and Update carries out the fade and counts down the optional lock
 * between presses.
 */
using System.Numerics;
using Host;
using SkiaSharp;
namespace Preview;

/// The one button of the game: shrinks and darkens while pressed, clicks on release over itself.
public sealed class IButton : Component, IPress
{
    public bool interactable = true, ischangeColor, isChangeScale = true, isInDrag, isPublic = true, isIntervalDeparture;
    public SKColor changedColor = new(128, 128, 128); public float refInterTime = 1, DepartureTime = .8f;
    public readonly Handlers onDownClick = new(), onClick = new(), onPointerUp = new(), onPointerExit = new();
    /// <summary>
    /// A negative fade means no colour change is running; lockedFor counts the seconds since the
    /// lock was set.
    /// </summary>
    Graphic? img; SKColor normal, target; float fade = -1, lockedFor; bool pressed, locked;

    public sealed class Handlers
    {
        Action? all;
        public void AddListener(Action a) => all += a;
        public void RemoveAllListeners() => all = null;
        public void Invoke() => all?.Invoke();
    }

    /// <summary>
    /// The colour at creation becomes the one Release returns to, so the graphic must be on the
    /// node, with its colour set, before this component is added.
    /// </summary>
    protected override void Created() { img = Node.Graphic; if (img == null) return; img.Catches = true; normal = target = img.Colour; }

    public void Down(Pointer p)
    {
        if (locked || !interactable) return;
        // Release sets the scale to exactly 1 rather than dividing by 0.8, so a button that
        // shrinks has to rest at scale 1.
        pressed = true; Fade(changedColor); if (isChangeScale) Node.Scale *= .8f;
        if (isPublic) Sounds.Play("Se_button");
        locked = isIntervalDeparture; onDownClick.Invoke();
    }
    public void Up(Pointer p)
    {
        // After Exit the press is over, so a later Up does not click.
        if (!pressed) return;
        Release(); onPointerUp.Invoke();
        // With isInDrag set, a drag counts as a click only if the pointer ended within about 0.7
        // pixels of where it went down.
        if (!isInDrag || !p.Dragging || Vector2.DistanceSquared(p.Pixel, p.Pressed) < .5f) onClick.Invoke();
    }
    public void Exit(Pointer p) { if (!pressed) return; Release(); onPointerExit.Invoke(); }
    void Release() { pressed = false; Fade(normal); if (isChangeScale) Node.Scale = Vector2.One; }
    void Fade(SKColor to) { if (ischangeColor && img != null) { target = to; fade = refInterTime; } }

    protected override void Update(float dt)
    {
        if (fade >= 0)
        {
            // Mixing starts from the current colour, not the first one, so t speeds the approach.
            // With refInterTime 0.1 and steps of 0.04, t is 0, 0.4 and 0.8; the third step makes
            // fade negative and sets the exact target.
            float t = Math.Clamp((refInterTime - fade) / refInterTime, 0, 1); fade -= dt; byte Mix(byte a, byte b) => (byte)(a + (b - a) * t);
            img!.Colour = fade < 0 ? target : new(Mix(img.Colour.Red, target.Red), Mix(img.Colour.Green, target.Green), Mix(img.Colour.Blue, target.Blue), img.Colour.Alpha);
        }
        if (locked && (lockedFor += dt) >= DepartureTime) { locked = false; lockedFor = 0; }
    }
}

/// Stands for the sound service here.
public static class Sounds { public static readonly List<string> Played = []; public static void Play(string name) { if (Played.Count < 100) Played.Add(name); } }
