using System.Numerics;
using Art;
using Host;

namespace Marrowfel;

/// <summary>Plays a series of sprites: the flash of a muzzle, a hit, an explosion.</summary>
public sealed class EffectSheet : EffectBase
{
    Image picture = null!;
    SpriteSeries series = null!;
    float time;

    /// <param name="size">Beside that of the art.</param>
    public static Node Template(float size)
    {
        var node = new Node("EffectSheet");
        var picture = new Node("picture") { Scale = new Vector2(size * UnitViews.Scale) }.Under(node).Add(new Image());
        return node.Add(new EffectSheet { picture = picture }).Node;
    }

    /// <param name="ani">A series of <see cref="BattleSprites"/>.</param>
    public override void Play(string ani, params ReadOnlySpan<Vector3> path)
    {
        base.Play(ani, path);
        series = BattleSprites.Series(ani);
        time = 0;
        picture.Sprite = series.At(0);
    }

    protected override void Update(float dt)
    {
        time += dt * TimeScale;
        if (time < series.Seconds)
            picture.Sprite = series.At(time / series.Seconds);
        else
            Recycle();
    }
}
