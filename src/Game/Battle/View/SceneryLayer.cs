using Host;

namespace Marrowfel;

/// <summary>A band of scenery that repeats from side to side.</summary>
public sealed class SceneryLayer : Image
{
    float drifted;

    /// <summary>How fast it passes by, beside the other layers; see <see cref="SceneryView.Speeds"/>.</summary>
    public float Speed { get; init; }

    /// <summary>Widths in a second that it moves by itself, like clouds.</summary>
    public float Drift { get; init; }

    /// <summary>How far it has passed by, in widths.</summary>
    public float Scroll { get; set; }

    protected override void Update(float dt) => drifted += Drift * dt;

    protected override void LateUpdate(float dt) => Offset = Scroll + drifted;
}
