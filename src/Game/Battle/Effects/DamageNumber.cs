using System.Numerics;
using Host;
using SkiaSharp;

namespace Marrowfel;

/// <summary>A number above somebody who was hit: it jumps up and fades.</summary>
sealed class DamageNumber : Component
{
    /// <summary>Seconds until it has faded, and before it begins to.</summary>
    const float Life = 0.9f;
    const float Fresh = 0.5f;

    /// <summary>Seconds for which two that follow each other have to be readable.</summary>
    const float OnTheWay = 0.25f;

    /// <summary>Between two that stand side by side, in battle units.</summary>
    public const float Gap = 0.15f;

    Label label = null!;
    Tween? jump;
    float age;

    public bool IsFresh => Node.Active && age < Fresh;
    public bool IsSeen => Node.Active && age < (Fresh + Life) / 2;

    /// <summary>Where it began, in the battle field.</summary>
    public Vector2 Place { get; set; }

    /// <summary>How far it climbs.</summary>
    public float Rise { get; set; }

    public required Action Leaves { get; init; }

    /// <summary>In battle units.</summary>
    public float Width => label.Preferred.X / SceneCtrl.Unit;

    float Height => label.Size / SceneCtrl.Unit;

    /// <param name="size">The height of its digits in battle units.</param>
    public void Write(Alphabet face, string text, SKColor colour, float size)
    {
        label.Face = face;
        label.Text = text;
        label.Colour = colour;
        label.Size = size * SceneCtrl.Unit;
    }

    /// <summary>Whether the next one would cover it when it jumps from there, at once or on its way.</summary>
    public bool IsInTheWay(DamageNumber next, Vector2 start)
    {
        if (MathF.Abs(start.X - Place.X) >= (next.Width + Width) / 2 + Gap)
            return false;
        float now = Lead(next, start, 0);
        float soon = Lead(next, start, OnTheWay);
        return now * soon <= 0 || MathF.Min(MathF.Abs(now), MathF.Abs(soon)) < (next.Height + Height) / 2;
    }

    public void Jump(Vector2 start)
    {
        age = 0;
        Node.Active = true;
        Node.Alpha = 1;
        Node.Position = new Vector3(start, -1);
        Node.Scale = new Vector2(0.4f / SceneCtrl.Unit);
        jump = Tweens.Sequence()
            .Insert(0, Node.ScaleTo(1 / SceneCtrl.Unit, 0.2f).Ease(Ease.OutBack))
            .Insert(0, Node.MoveYTo(start.Y + Rise, Life).Ease(Ease.OutQuad))
            .Insert(Fresh, Node.FadeTo(0, Life - Fresh).Ease(Ease.InSine))
            .Then(Leaves);
    }

    public void Write(string text) => label.Text = text;

    /// <summary>How far it is above the other one after some time.</summary>
    float Lead(DamageNumber next, Vector2 start, float time) =>
        Place.Y + Rise * Climbed(age + time) - start.Y - next.Rise * Climbed(time);

    /// <summary>The part of its way that is done.</summary>
    static float Climbed(float time) => Ease.OutQuad(MathF.Min(time / Life, 1));

    public void Hide()
    {
        jump?.Kill();
        Node.Active = false;
    }

    protected override void Update(float dt) => age += dt;

    protected override void Created() =>
        label = new Node("text") { Size = new Vector2(600, 120) }.Under(Node)
            .Add(new Label { Shrink = false, Outline = SKColors.White });
}
