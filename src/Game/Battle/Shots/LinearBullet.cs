using Host;

namespace Marrowfel;

/// <summary>Flies straight to its target, wherever that goes.</summary>
public sealed class LinearBullet : PropBase
{
    /// <summary>Battle units in a second.</summary>
    public required float moveSpeed { get; init; }

    public override bool PerFrame => true;

    public static Node Template(string sprite, float speed) => Make(sprite, new LinearBullet { moveSpeed = speed });

    public override void OnUpdate(float deltaTime) => FlyStraight(moveSpeed * deltaTime, deltaTime);
}
