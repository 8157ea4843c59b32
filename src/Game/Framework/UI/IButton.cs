using System.Numerics;
using Art;
using Host;
using Marrowfel;
using SkiaSharp;

namespace Brast.UI;

/// <summary>
/// The one button of the game: shrinks and darkens while pressed, plays its sound, and clicks on a release over itself.
/// It stands on a graphic, which catches the pointer for it.
/// </summary>
public sealed class IButton : MonoBase, IPress, IHover
{
    const string audioPath = "Se_button";
    const float PressedScale = 0.8f;

    /// <summary>How much whiter it gets while the mouse rests on it.</summary>
    const float HoverLight = 0.06f;

    /// <summary>A pointer that moved less than this (pixels squared) was not dragged.</summary>
    const float DragTolerance = 0.5f;

    public bool interactable = true;

    /// <summary>Fades to <see cref="changedColor"/> while pressed, within <see cref="refInterTime"/> seconds.</summary>
    public bool ischangeColor;
    public SKColor changedColor = new(128, 128, 128);
    public float refInterTime = 1;

    /// <summary>Shrinks while pressed.</summary>
    public bool isChangeScale = true;

    /// <summary>Refuses the click after a drag; for buttons in lists.</summary>
    public bool isInDrag;

    /// <summary>Plays the click sound.</summary>
    public bool isPublic = true;

    /// <summary>Ignores presses for <see cref="DepartureTime"/> seconds after one.</summary>
    public bool isIntervalDeparture;
    public float DepartureTime = 0.8f;

    /// <summary>Hits only inside the outline of the <see cref="PolygonArea"/> on the same node.</summary>
    public bool isPolygonClick;

    public readonly IComponentOnClick onDownClick = new();
    public readonly IComponentOnClick onClick = new();
    public readonly IComponentOnClick onPointerUp = new();
    public readonly IComponentOnClick onPointerExit = new();

    Graphic? img;
    AudioManager? audioManager;
    SKColor normalColor;
    SKColor targetColor;
    float fadeTime = -1;
    float lockTime;
    bool isPress;
    bool isLocked;

    public bool IsPressed => isPress;

    /// <summary>It is seen, and nothing lies over its middle.</summary>
    public bool IsInFront =>
        Node.Shown && Stage.Pointer.At(Stage.ToPixel(Node.ToWorld(Node.Area.Middle)))?.IsWithin(Node) == true;

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    protected override void Created()
    {
        base.Created();
        // A page of the developers' tool has buttons but no game; they are silent there.
        audioManager = LifetimeScopeHelper.GetLifeScopeByType(LifeScopeType)?.Get<AudioManager>(false);
        img = Node.Graphic;
        if (img == null)
            return;
        img.Catches = true;
        normalColor = targetColor = img.Colour;
    }

    /// <summary>Does what a short tap does.</summary>
    public void Tap()
    {
        var pointer = Stage.Pointer;
        Down(pointer);
        Up(pointer);
    }

    public void Down(Pointer pointer)
    {
        if (isLocked || !interactable || IsMoving() || isPolygonClick && !IsInPolygon(pointer))
            return;
        isPress = true;
        FadeTo(changedColor);
        if (isChangeScale)
            Node.Scale *= PressedScale;
        if (isPublic)
            audioManager?.PlayFxOnce(audioPath);
        isLocked = isIntervalDeparture;
        onDownClick.Invoke();
    }

    public void Up(Pointer pointer)
    {
        if (!isPress)
            return;
        Release();
        onPointerUp.Invoke();
        bool wasDragged = pointer.Dragging
            && Vector2.DistanceSquared(pointer.Pressed, pointer.Pixel) >= DragTolerance;
        if (!isInDrag || !wasDragged)
            onClick.Invoke();
    }

    public void Exit(Pointer pointer)
    {
        if (!isPress)
            return;
        Release();
        onPointerExit.Invoke();
    }

    /// <summary>
    /// What doesn't give way to a press, such as the ground around a window, doesn't answer here either.
    /// </summary>
    public void Enter(Pointer pointer) => Lighten(isChangeScale && interactable ? HoverLight : 0);

    public void Leave(Pointer pointer) => Lighten(0);

    /// <summary>Whoever comes back to it means another press.</summary>
    protected override void Rested() => (isLocked, lockTime) = (false, 0);

    protected override void Update(float dt)
    {
        if (fadeTime >= 0)
            Fade(dt);
        if (!isLocked)
            return;
        lockTime += dt;
        if (lockTime < DepartureTime)
            return;
        lockTime = 0;
        isLocked = false;
    }

    void Release()
    {
        isPress = false;
        FadeTo(normalColor);
        if (isChangeScale)
            Node.Scale = Vector2.One;
    }

    void Lighten(float part)
    {
        if (img is SpriteGraphic sprite)
            sprite.Flash = part;
    }

    void FadeTo(SKColor colour)
    {
        if (!ischangeColor)
            return;
        targetColor = colour;
        fadeTime = refInterTime;
    }

    void Fade(float dt)
    {
        float part = refInterTime > 0 ? Math.Clamp((refInterTime - fadeTime) / refInterTime, 0, 1) : 1;
        fadeTime -= dt;
        img!.Colour = fadeTime < 0 ? targetColor : Tone.Mix(img.Colour, targetColor, part);
    }

    /// <summary>
    /// Its panel comes or goes. A second click would close what the first has opened, or pay twice.
    /// </summary>
    bool IsMoving()
    {
        for (var node = Node; node != null; node = node.Parent)
            if (node.Get<UIPanel>() is { } panel)
                return panel.IsMoving;
        return false;
    }

    bool IsInPolygon(Pointer pointer)
    {
        if (Node.Get<PolygonArea>() is { } polygon)
            return polygon.Contains(Node.ToLocal(pointer.World));
        Log.Info($"IButton: '{Node.Name}' has no PolygonArea, so it can't be pressed");
        return false;
    }
}
