using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// A large event that the player watches over a dimmed screen: its steps follow each other, a tap jumps to the last
/// picture, and the next one goes on.
/// </summary>
public sealed class Moment : Component
{
    /// <summary>A tap in the first instant was meant for what lay there before.</summary>
    const float Startle = 0.4f;

    Sequence? steps;
    float time;
    bool isSkipped;

    public required IButton Ground { get; init; }

    /// <summary>What a tap does when all has been seen.</summary>
    public Action? GoOn { get; set; }

    /// <summary>Makes the dark ground of a panel the stage of its moment.</summary>
    public static Moment On(IButton ground) => ground.Node.Add(new Moment { Ground = ground });

    /// <summary>Begins anew; the caller adds the steps, each at its second.</summary>
    public Sequence Begin()
    {
        Stop();
        time = 0;
        isSkipped = false;
        return steps = Tweens.Sequence();
    }

    /// <summary>Whoever jumps to the end doesn't hear everything at once.</summary>
    public void Sound(float at, AudioManager audio, string clip) => steps!.CallAt(at, () =>
    {
        if (!isSkipped)
            audio.PlayFxOnce(clip);
    });

    /// <summary>Shows the last picture now.</summary>
    /// <returns>False when it is there already.</returns>
    public bool Skip()
    {
        if (steps?.Running != true)
            return false;
        isSkipped = true;
        steps.Kill(complete: true);
        return true;
    }

    public void Stop() => steps?.Kill();

    /// <summary>To the last picture, and from there on.</summary>
    public void Tap()
    {
        if (time >= Startle && !Skip())
            GoOn?.Invoke();
    }

    protected override void Created() => Ground.onClick.AddListener(Tap);

    protected override void Update(float dt) => time += dt;
}
