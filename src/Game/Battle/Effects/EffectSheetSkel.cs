using System.Numerics;
using Art;
using Host;

namespace Marrowfel;

/// <summary>Plays a clip of a figure: claws, jaws, broken ground, light.</summary>
public sealed class EffectSheetSkel : EffectBase
{
    Puppet skel = null!;

    /// <param name="size">Beside that of the art.</param>
    public static Node Template(Func<Figure> make, float size)
    {
        var figure = Studio.Current.Use(make);
        var node = new Node(figure.Name);
        var skel = new Node("figure").Under(node)
            .Add(new Puppet { Scale = new Vector2(size * UnitViews.Scale), Rig = figure.Rig });
        var effect = node.Add(new EffectSheetSkel { skel = skel });
        skel.Complete += _ => effect.Recycle();
        return node;
    }

    /// <param name="ani">A clip of the figure.</param>
    public override void Play(string ani, params ReadOnlySpan<Vector3> path)
    {
        base.Play(ani, path);
        skel.Play(ani, loop: false, mix: 0);
        skel.Speed = TimeScale;
    }

    protected override void Update(float dt) => skel.Speed = TimeScale;
}
