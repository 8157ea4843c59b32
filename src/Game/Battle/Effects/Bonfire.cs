using System.Numerics;
using Art;
using Host;

namespace Marrowfel;

/// <summary>The fire of the camp.</summary>
static class Bonfire
{
    /// <summary>Makes its pictures; on any thread.</summary>
    public static void Draw() => Studio.Current.Use(CampFire.Make);

    public static Node Template()
    {
        var node = new Node("Huo");
        var figure = Studio.Current.Use(CampFire.Make);
        node.Add(new Puppet { Scale = new Vector2(UnitViews.Scale), Rig = figure.Rig });
        return node;
    }
}
