using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>Adds up what the player gains of a currency, until two seconds have brought nothing more.</summary>
public sealed class GainBadge : Component
{
    const float ShowCD = 2;
    const float Opening = 0.2f;
    const float Closing = 0.15f;

    BigNum sum;
    float time;
    bool isOpen;
    Tween? change;

    public required Label Value { get; init; }

    public void Add(BigNum gain)
    {
        sum = isOpen ? sum + gain : gain;
        time = 0;
        Value.Text = $"+{sum}";
        if (isOpen)
            return;
        isOpen = true;
        if (!Node.Active)
            Node.Scale = default;
        Node.Active = true;
        ScaleTo(1, Opening).Ease(Ease.OutBack);
    }

    /// <summary>At once.</summary>
    public void Hide()
    {
        change?.Kill();
        isOpen = false;
        Node.Active = false;
    }

    protected override void Update(float dt)
    {
        time += dt;
        if (!isOpen || time < ShowCD)
            return;
        isOpen = false;
        ScaleTo(0, Closing).Ease(Ease.InBack).Then(() => Node.Active = false);
    }

    Tween ScaleTo(float scale, float seconds)
    {
        change?.Kill();
        return change = Node.ScaleTo(scale, seconds);
    }
}
