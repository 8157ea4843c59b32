namespace Orvane_Tools.Core;

/// <summary>Somebody's eye: where it stands, where it looks, and the part of space that it sees.</summary>
public sealed class HostCamera
{
    public HostVector3 position;

    /// <summary>Where it looks, and what is up for it; with any length.</summary>
    public HostVector3 forward = HostVector3.UnitZ;
    public HostVector3 up = HostVector3.UnitY;

    /// <summary>Degrees between the lower and the upper edge of the picture.</summary>
    public float fieldOfView = 60;

    public float nearClipPlane = 0.1f;
    public float farClipPlane = 1000;
    public int pixelWidth = 1920;
    public int pixelHeight = 1080;

    /// <summary>The way through a pixel, counted from the lower left corner of the picture.</summary>
    public HostRay ScreenPointToRay(HostVector2 pixel)
    {
        var (right, above, ahead) = GetAxes();
        var (width, height) = GetReach();
        float x = (2 * pixel.X / pixelWidth - 1) * width;
        float y = (2 * pixel.Y / pixelHeight - 1) * height;
        return new(position, HostMath.Normalize(ahead + right * x + above * y));
    }

    /// <summary>Left, right, bottom, top, near, far; the normals point to what it sees.</summary>
    public HostPlane[] GetFrustumPlanes()
    {
        var (right, above, ahead) = GetAxes();
        var (width, height) = GetReach();
        return
        [
            new(ahead * width + right, position),
            new(ahead * width - right, position),
            new(ahead * height + above, position),
            new(ahead * height - above, position),
            new(ahead, position + ahead * nearClipPlane),
            new(-ahead, position + ahead * farClipPlane),
        ];
    }

    (HostVector3 right, HostVector3 above, HostVector3 ahead) GetAxes()
    {
        var ahead = HostMath.Normalize(forward);
        var right = HostMath.Normalize(HostVector3.Cross(up, ahead));
        return (right, HostVector3.Cross(ahead, right), ahead);
    }

    /// <summary>How far the picture reaches from its middle, at a distance of 1.</summary>
    (float width, float height) GetReach()
    {
        float height = MathF.Tan(fieldOfView * MathF.PI / 360);
        return (height * pixelWidth / pixelHeight, height);
    }
}
