using SkiaSharp;

namespace Host;

/// <summary>
/// An image that changes its triangles or makes its own: gradients, holes, waves. Without a sprite it is white.
/// </summary>
public abstract class MeshImage : Image
{
    readonly Mesh mesh = new();

    /// <summary>
    /// Called whenever the image is painted. The mesh holds the ordinary picture; clear it to begin anew.
    /// The opacity of the node and its parents comes on top.
    /// </summary>
    protected abstract void Shape(Mesh mesh);

    private protected override Sprite? Shown => base.Shown ?? Sprite.White;

    internal override void Cover(Painter painter)
    {
    }

    private protected override void Draw(Painter painter, float alpha, SKBlendMode blend)
    {
        Build(mesh);
        Shape(mesh);
        painter.Draw(Shown!, mesh, painter.Place(Node), alpha, blend);
    }
}
