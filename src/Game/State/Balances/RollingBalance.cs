using Brast;
using Utility;

namespace Marrowfel;

/// <summary>What the resource bar shows of a balance: it counts towards a new value instead of jumping.</summary>
sealed class RollingBalance(BindableProperty<BigNum> balance)
{
    const float RefreshTime = 0.05f;

    /// <summary>Only frames that show a new number count towards it.</summary>
    const float RollTime = 0.12f;

    BigNum start;
    float refreshTimer;
    float rollTimer;

    public BindableProperty<BigNum> Shown { get; } = new(balance.Value);

    /// <summary>The balance has changed.</summary>
    public void Restart()
    {
        start = Shown.Value;
        refreshTimer = 0;
        rollTimer = 0;
    }

    /// <summary>Shows the balance as it is, without rolling.</summary>
    public void Finish() => Shown.SetValueWithoutEvent(balance.Value);

    public void Update(float deltaTime)
    {
        if (Shown.Value == balance.Value)
            return;
        refreshTimer += deltaTime;
        if (refreshTimer < RefreshTime)
            return;
        refreshTimer = 0;
        rollTimer += deltaTime;
        // Numbers far apart don't add up to the last digit, so the end is taken as it is.
        Shown.Value = rollTimer < RollTime
            ? BigNum.Lerp(start, balance.Value, rollTimer / RollTime)
            : balance.Value;
    }
}
