namespace Utility;

/// <summary>An upright rectangle.</summary>
public record struct Quad(float MinX, float MinY, float MaxX, float MaxY)
{
    public void Set(float minX, float minY, float maxX, float maxY) => this = new Quad(minX, minY, maxX, maxY);

    /// <summary>Whether they share more than an edge.</summary>
    public readonly bool Intersects(in Quad other) =>
        MinX < other.MaxX && MinY < other.MaxY && MaxX > other.MinX && MaxY > other.MinY;

    public readonly bool Contains(in Quad other) =>
        other.MinX >= MinX && other.MinY >= MinY && other.MaxX <= MaxX && other.MaxY <= MaxY;

    public readonly bool Contains(float x, float y) => x >= MinX && x <= MaxX && y >= MinY && y <= MaxY;
}
