using Brast;

namespace Marrowfel;

/// <summary>
/// The game may stay open over midnight. Whoever renews something with the day looks at the calendar when this calls.
/// </summary>
public sealed class DayWatch : AbstractSystem, IUpdate
{
    const float Pause = 5;

    float time;
    bool isReady;

    /// <summary>Comes every few seconds, for checks that do nothing while nothing is due.</summary>
    public event Action? Look;

    protected override void OnInit()
    {
    }

    /// <summary>All tables are there: from now on it looks.</summary>
    public void Ready() => isReady = true;

    void IUpdate.Update(float deltaTime)
    {
        time += deltaTime;
        if (!isReady || time < Pause)
            return;
        time = 0;
        Look?.Invoke();
    }
}
