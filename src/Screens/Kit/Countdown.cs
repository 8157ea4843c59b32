namespace Marrowfel.UI;

/// <summary>The three seconds after which a popup closes by itself.</summary>
sealed class Countdown
{
    const int Length = 3;

    int time;
    float ontime;

    public int Left => Length - time;

    public bool IsOver => Left <= 0;

    /// <summary>True when another second has gone by.</summary>
    public bool Step(float delta)
    {
        ontime += delta;
        if (ontime < 1)
            return false;
        ontime = 0;
        time++;
        return true;
    }

    public void Reset()
    {
        time = 0;
        ontime = 0;
    }
}
