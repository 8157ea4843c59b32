using Brast.UI;
using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>Lets a text count to its new number.</summary>
public sealed class RollingNumber : Component
{
    BigNum from;
    BigNum to;
    float time;
    bool isRolling;

    public required Label Text { get; init; }
    public float Length { get; set; } = 0.4f;

    /// <summary>At once.</summary>
    public void Show(BigNum value)
    {
        isRolling = false;
        to = value;
        Text.Say(() => to.ToString());
    }

    public void RollTo(BigNum value)
    {
        if (value == to)
            return;
        (from, to) = (isRolling ? Now : to, value);
        (time, isRolling) = (0, true);
    }

    BigNum Now => BigNum.Lerp(from, to, time / Length).Whole();

    protected override void Update(float dt)
    {
        if (!isRolling)
            return;
        time += dt;
        isRolling = time < Length;
        Text.Text = (isRolling ? Now : to).ToString();
    }
}
