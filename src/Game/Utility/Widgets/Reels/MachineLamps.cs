using Host;

namespace Marrowfel.UI;

/// <summary>
/// The lamps at both sides of a slot machine. They take turns, and chase each other while the reels roll.
/// </summary>
public sealed class MachineLamps : Component
{
    const float Pause = 0.6f;
    const float ChasePause = 0.07f;

    readonly Sprite on = Kit.Sprite("machine/light");
    readonly Sprite off = Kit.Sprite("machine/light off");
    float time;
    int step;

    /// <summary>From top to bottom, a left and a right one in turn.</summary>
    public required Image[] Lamps { get; init; }

    public bool IsRolling { get; set; }

    protected override void Update(float dt)
    {
        time += dt;
        if (time < (IsRolling ? ChasePause : Pause))
            return;
        time = 0;
        step++;
        int apart = IsRolling ? 3 : 2;
        for (int i = 0; i < Lamps.Length; i++)
            Lamps[i].Sprite = (i / 2 + apart - step % apart) % apart == 0 ? on : off;
    }
}
