using Host;

namespace Marrowfel.UI;

/// <summary>A picture that repeats from side to side and moves on and on.</summary>
public sealed class UVImage : Image
{
    /// <summary>Widths of the picture in a second.</summary>
    public float uSpeed;

    public void SetSpeed(float value) => uSpeed = value;

    protected override void Update(float dt) => Offset += dt * uSpeed;
}
