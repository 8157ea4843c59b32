using System.Numerics;
using Host;

namespace Qz.Lanthorn.UI.Util;

/// <summary>Changes only a part of where a node stands.</summary>
public static class TransformX
{
    /// <summary>The first one, two or three coordinates under its parent.</summary>
    public static void SetLocalPosition(this Node xform, params ReadOnlySpan<float> coords) =>
        xform.Position = Vector3X.Set(xform.Position, coords);

    public static void SetLocalPosition(this Node xform, Vector3 pos, bool includeZ) =>
        xform.Position = Vector3X.Copy(xform.Position, pos, includeZ);

    public static void SetLocalX(this Node xform, float value) => xform.Position = xform.Position with { X = value };

    public static void SetLocalY(this Node xform, float value) => xform.Position = xform.Position with { Y = value };

    public static void SetLocalZ(this Node xform, float value) => xform.Position = xform.Position with { Z = value };

    public static void AdjustLocalX(this Node xform, float delta) => xform.Position += new Vector3(delta, 0, 0);

    public static void AdjustLocalY(this Node xform, float delta) => xform.Position += new Vector3(0, delta, 0);

    public static void AdjustLocalZ(this Node xform, float delta) => xform.Position += new Vector3(0, 0, delta);

    /// <summary>In the world.</summary>
    public static void SetPosition(this Node xform, Vector3 pos, bool includeZ) =>
        xform.WorldPosition = Vector3X.Copy(xform.WorldPosition, pos, includeZ);

    /// <summary>The width, or width and height.</summary>
    public static void SetLocalScale(this Node xform, params ReadOnlySpan<float> coords) =>
        xform.Scale = Vector3X.Set(new Vector3(xform.Scale, 1), coords).AsVector2();

    public static void Flip(this Node xform, bool isHorizontal) =>
        xform.Scale *= isHorizontal ? new Vector2(-1, 1) : new Vector2(1, -1);

    public static void Reset(this Node xform)
    {
        xform.Position = Vector3.Zero;
        xform.Scale = Vector2.One;
        xform.Angle = 0;
    }

    public static void CopyFrom(this Node xform, Node rhs)
    {
        xform.Position = rhs.Position;
        xform.Scale = rhs.Scale;
        xform.Angle = rhs.Angle;
    }
}
