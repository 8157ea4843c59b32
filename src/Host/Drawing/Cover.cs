using System.Numerics;
using SkiaSharp;

namespace Host;

/// <summary>
/// Closes over what lies below while a scene is exchanged: diamonds grow from left to right until nothing is seen.
/// </summary>
public sealed class Cover : MeshImage
{
    const int Columns = 9;

    /// <summary>How much later the last column begins than the first one, beside the time that one takes.</summary>
    const float Delay = 1.5f;

    public Cover() => Colour = new SKColor(0x22, 0x14, 0x3A);

    /// <summary>From 0, clear, to 1, all covered.</summary>
    public float Amount { get; set; }

    protected override void Shape(Mesh mesh)
    {
        mesh.Clear();
        if (!(Amount > 0))
            return;
        var area = Node.Area;
        float cell = area.Width / Columns;
        int rows = (int)MathF.Ceiling(area.Height / cell);
        for (int column = 0; column < Columns; column++)
        {
            float grown = Amount * (1 + Delay) - Delay * column / (Columns - 1);
            if (grown <= 0)
                continue;
            float reach = cell * Math.Min(1, grown);
            float x = area.Left + (column + 0.5f) * cell;
            for (int row = 0; row < rows; row++)
                AddDiamond(mesh, new Vector2(x, area.Top - (row + 0.5f) * cell), reach);
        }
    }

    void AddDiamond(Mesh mesh, Vector2 middle, float reach) => mesh.Quad(
        mesh.Add(middle + new Vector2(0, reach), Vector2.Zero, Colour),
        mesh.Add(middle + new Vector2(reach, 0), Vector2.UnitX, Colour),
        mesh.Add(middle - new Vector2(0, reach), Vector2.One, Colour),
        mesh.Add(middle - new Vector2(reach, 0), Vector2.UnitY, Colour));
}
