namespace Host;

/// <summary>A tween of one thing; kinds of it differ in what they make of its progress.</summary>
abstract class Motion : Tween
{
    protected Motion(float seconds) => Length = seconds;

    /// <summary>0 is the start and 1 the end; eases go beyond, and so do rounds that go on from the last.</summary>
    protected abstract void Apply(float progress);

    protected override void Reset() => Apply(0);

    protected override void Seek(double to)
    {
        int round = Rounds - 1;
        double progress = 1;
        if (Length > 0)
        {
            round = (int)Math.Min(to / Length, round);
            progress = Math.Min(1, to / Length - round);
        }
        if (Returns && round % 2 == 1)
            progress = 1 - progress;
        Apply(Curve((float)progress) + (GoesOn ? round : 0));
    }
}
