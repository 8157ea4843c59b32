using System.Numerics;
using Brast;
using Host;

namespace Marrowfel;

/// <summary>
/// Where the battle is seen: above the lower block of the screen, in every window. What is heavy shakes it, unless the
/// player doesn't want that.
/// </summary>
public sealed class CameraCtrl : AbstractUtility
{
    /// <summary>The middle of the battle above the screen's lower edge, in canvas units.</summary>
    const float Middle = SceneryView.Board + (Stage.ReferenceHeight - SceneryView.Board) / 2;

    const float ShakeTime = 0.45f;

    UserManager userManager = null!;
    float strength;
    float time = ShakeTime;

    /// <summary>How far everything is off its place, in canvas units.</summary>
    public Vector2 Jolt { get; private set; }

    /// <param name="strength">In canvas units.</param>
    public void Shake(float strength)
    {
        if (!userManager.ShakeFlag.Value || strength < this.strength * (1 - time / ShakeTime))
            return;
        this.strength = strength;
        time = 0;
    }

    /// <summary>Whatever the window's shape, the field keeps its place above the lower block.</summary>
    public void Show(Node field, float dt)
    {
        time = MathF.Min(time + dt, ShakeTime);
        float left = strength * (1 - time / ShakeTime);
        Jolt = new Vector2(MathF.Sin(time * 61), MathF.Sin(time * 83)) * left;
        var stage = Stage.Current;
        float scale = stage.PixelsPerUnit;
        var screen = stage.Screen;
        var middle = new Vector2(screen.MidX + Jolt.X * scale, screen.Bottom - (Middle + Jolt.Y) * scale);
        field.Position = new Vector3(stage.ToWorld(middle), 0);
        field.Scale = new Vector2(scale * SceneCtrl.Unit / stage.View.M11);
    }

    protected override void OnInit() => userManager = ThisScope.Need<UserManager>();
}
