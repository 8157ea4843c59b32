using System.Numerics;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>A picture under a gradient of any number of colours, from its lower edge to its upper one.</summary>
public sealed class LerpImage : MeshImage
{
    /// <summary>At even distances. Without any, the picture is an ordinary one; a single one shows nothing.</summary>
    public SKColor[]? colorArray { get; private set; }

    public void SetColorArray(SKColor[]? colors) => colorArray = colors;

    protected override void Shape(Mesh mesh)
    {
        if (colorArray is not { Length: > 0 } colours)
            return;
        mesh.Clear();
        var area = Node.Area;
        for (int i = 0; i < colours.Length; i++)
        {
            float t = i / MathF.Max(1, colours.Length - 1);
            float y = area.Bottom + t * area.Height;
            int right = mesh.Add(new Vector2(area.Right, y), new Vector2(1, t), colours[i]);
            int left = mesh.Add(new Vector2(area.Left, y), new Vector2(0, t), colours[i]);
            if (i > 0)
                mesh.Quad(right - 2, left - 2, left, right);
        }
    }
}
