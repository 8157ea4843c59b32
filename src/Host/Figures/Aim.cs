using System.Numerics;

namespace Host;

/// <summary>Where the game wants a bone, whatever the clip says. Art units.</summary>
/// <param name="Turns">The bone stays where it is and turns towards the point.</param>
readonly record struct Aim(int Bone, Vector2 Point, bool Turns)
{
    /// <summary>A turned bone keeps the clip's own turn on top, so that weapons still kick.</summary>
    public Matrix3x2 Apply(Matrix3x2 place, float clipAngle)
    {
        if (!Turns)
            return place with { M31 = Point.X, M32 = Point.Y };
        var way = Point - place.Translation;
        float wanted = MathF.Atan2(way.Y, way.X) + clipAngle * MathF.PI / 180;
        float turn = wanted - MathF.Atan2(place.M12, place.M11);
        return place * Matrix3x2.CreateRotation(turn, place.Translation);
    }
}
