using Host;

namespace Marrowfel.UI;

/// <summary>
/// The lamps at both sides of a slot machine. They take turns, chase each other while the reels roll, and flash
/// together for a win.
/// </summary>
public sealed class MachineLamps : Component
{
    const float Pause = 0.6f;
    const float ChasePause = 0.07f;
    const float FlashPause = 0.12f;

    readonly Sprite on = Kit.Sprite("machine/light");
    readonly Sprite off = Kit.Sprite("machine/light off");
    float time;
    float flashTime;
    int step;

    /// <summary>From top to bottom, a left and a right one in turn.</summary>
    public required Image[] Lamps { get; init; }

    public bool IsRolling { get; set; }

    public void Flash(float seconds) => flashTime = seconds;

    protected override void Update(float dt)
    {
        time += dt;
        flashTime -= dt;
        bool isFlashing = flashTime > 0 && !IsRolling;
        if (time < (IsRolling ? ChasePause : isFlashing ? FlashPause : Pause))
            return;
        time = 0;
        step++;
        for (int i = 0; i < Lamps.Length; i++)
            Lamps[i].Sprite = (isFlashing ? step % 2 == 0 : IsLit(i / 2)) ? on : off;
    }

    bool IsLit(int row)
    {
        int apart = IsRolling ? 3 : 2;
        return (row + apart - step % apart) % apart == 0;
    }
}
