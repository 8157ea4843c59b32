namespace Orvane_Tools.Core;

/// <summary>Finds places by what a camera sees.</summary>
public static class CameraUtil
{
    /// <summary>
    /// A place for something of a certain size that shall come into view from an edge: the positions go from 0, left
    /// and at the bottom, to 1. It is moved out of view by half its size.
    /// </summary>
    public static HostVector3 GetPointOutsideFrustum(
        HostCamera camera, HostVector3 size, float distance, float horizontalPosition, float verticalPosition)
    {
        float h = Math.Clamp(horizontalPosition, 0, 1);
        float v = Math.Clamp(verticalPosition, 0, 1);
        var planes = camera.GetFrustumPlanes();
        var inwards = (1 - h) * planes[0].normal + h * planes[1].normal +
            (1 - v) * planes[2].normal + v * planes[3].normal;
        var pixel = new HostVector2(h * (camera.pixelWidth - 1), v * (camera.pixelHeight - 1));
        return camera.ScreenPointToRay(pixel).GetPoint(distance) - size.Length() / 2 * inwards;
    }
}
