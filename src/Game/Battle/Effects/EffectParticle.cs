using System.Numerics;
using Art;
using Host;
using SkiaSharp;

namespace Marrowfel;

/// <summary>The flash of a hit, and a hero's own bits that fly out of it: notes, peas, snow.</summary>
public sealed class EffectParticle : EffectBase
{
    Image flash = null!;
    Bits bits = null!;
    SpriteSeries series = null!;
    float duration;
    float time;

    /// <param name="size">Beside that of the art.</param>
    public static Node Template(Hero hero, float size)
    {
        var node = new Node("EffectParticle");
        var scale = new Vector2(size * UnitViews.Scale);
        var flash = new Node("flash") { Scale = scale }.Under(node).Add(new Image());
        var bits = new Node("bits") { Scale = scale }.Under(node).Add(new Bits(hero));
        return node.Add(new EffectParticle
        {
            flash = flash,
            bits = bits,
            duration = ParticleSystemLength(node),
        }).Node;
    }

    /// <summary>Seconds until everything that flies below a node has landed; 0 when nothing does.</summary>
    public static float ParticleSystemLength(Node transform) =>
        transform.All<Bits>().Count > 0 ? HeroStrikes.Seconds : 0;

    /// <param name="ani">The flash, a series of <see cref="BattleSprites"/>.</param>
    public override void Play(string ani, params ReadOnlySpan<Vector3> path)
    {
        base.Play(ani, path);
        series = BattleSprites.Series(ani);
        time = 0;
        Show();
    }

    protected override void Update(float dt)
    {
        time += dt * TimeScale;
        if (time < duration)
            Show();
        else
            Recycle();
    }

    void Show()
    {
        flash.Sprite = time < series.Seconds ? series.At(time / series.Seconds) : null;
        bits.Time = time;
    }

    /// <summary>Where each one is follows from the time alone.</summary>
    sealed class Bits(Hero hero) : Graphic
    {
        readonly Strike strike = hero.Strike!;
        readonly Sprite piece = BattleSprites.Sheet[HeroStrikes.Name(hero)];
        readonly SKColor colour = Tone.Hex(hero.Strike!.Colour);

        public float Time { get; set; }

        public override void Paint(Painter painter)
        {
            var place = painter.Place(Node);
            // Effects are mirrored with their owners; writing must stay readable.
            float side = Node.World.M11 < 0 ? -1 : 1;
            for (int i = 0; i < HeroStrikes.Drops; i++)
                Draw(HeroStrikes.DropSprite, HeroStrikes.DropOf(strike, i, Time), colour);
            for (int i = strike.Count - 1; i >= 0; i--)
                Draw(piece, HeroStrikes.Piece(strike, i, Time), SKColors.White);

            void Draw(Sprite sprite, Shift at, SKColor colour)
            {
                if (at.Wide > 0)
                    painter.Draw(
                        sprite, (at with { Y = -at.Y, Wide = at.Wide * side }).Matrix * place, colour);
            }
        }
    }
}
