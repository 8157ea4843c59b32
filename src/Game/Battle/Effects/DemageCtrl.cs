using System.Globalization;
using System.Numerics;
using Art;
using Brast;
using Host;
using SkiaSharp;

namespace Marrowfel;

/// <summary>The numbers that jump out of a unit when it is hit. They keep their pace whatever the battle's speed.</summary>
public sealed class DemageCtrl : MonoBase
{
    // Glyphs that follow the digits.
    const char Critical = (char)('0' + 10);
    const char Miss = (char)('0' + 11);

    static readonly SKColor ColYellow = new(0xFF, 0xEB, 0x04);
    static readonly SKColor ColRed = new(0xFF, 0x5A, 0x3C);

    readonly Queue<Number> idle = [];

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    public static Node Template() => new Node("DemageCtrl").Add(new DemageCtrl()).Node;

    /// <summary>Forgets the numbers of another battle.</summary>
    public void Init()
    {
        foreach (var number in Node.All<Number>())
            number.Forget();
    }

    /// <param name="monster">A monster did it.</param>
    /// <param name="crit">It counted more than usual.</param>
    /// <param name="vector">Whoever did it looks to the right.</param>
    /// <param name="value">0 is a miss.</param>
    public void Show(bool monster, bool crit, bool vector, int value)
    {
        if (!idle.TryDequeue(out var number))
            number = new Node("number").Under(Node).Add(new Number(idle));
        bool isMiss = value <= 0;
        string text = isMiss ? Miss.ToString() : value.ToString(CultureInfo.InvariantCulture);
        int style = (monster ? 2 : 0) + (crit || isMiss ? 0 : 1);
        number.Jump(
            Interface.Damage[style], crit && !isMiss ? text + Critical : text,
            isMiss ? SKColors.White : crit ? ColRed : ColYellow, crit ? 0.8f : 0.5f);
    }

    /// <summary>One number, which jumps up and fades.</summary>
    sealed class Number(Queue<Number> idle) : Component
    {
        const float Low = 0.6f;

        Label label = null!;
        Tween? jump;

        public void Jump(Alphabet face, string text, SKColor colour, float size)
        {
            label.Face = face;
            label.Text = text;
            label.Colour = colour;
            label.Size = size * SceneCtrl.Unit;
            Node.Active = true;
            Node.Alpha = 1;
            Node.Position = new Vector3(0, Low, -1);
            Node.Scale = new Vector2(0.4f / SceneCtrl.Unit);
            float height = Low + 0.6f + 0.6f * App.Current.Random.NextSingle();
            jump = Tweens.Sequence()
                .Insert(0, Node.ScaleTo(1 / SceneCtrl.Unit, 0.25f).Ease(Ease.OutBack))
                .Insert(0.2f, Node.MoveYTo(height, 0.4f).Ease(Ease.InSine))
                .Insert(0.4f, Node.FadeTo(0, 0.35f).Ease(Ease.InSine))
                .Insert(0.6f, Node.ScaleTo(0.6f / SceneCtrl.Unit, 0.4f).Ease(Ease.InSine))
                .Then(Forget);
        }

        public void Forget()
        {
            if (!Node.Active)
                return;
            jump?.Kill();
            Node.Active = false;
            idle.Enqueue(this);
        }

        protected override void Created() =>
            label = new Node("text") { Size = new Vector2(600, 120) }.Under(Node).Add(new Label { Shrink = false });
    }
}
