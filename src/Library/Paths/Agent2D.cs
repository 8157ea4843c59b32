using Host;

namespace Utility;

/// <summary>
/// Walks along a path at an even speed. Its owner fills <see cref="Path"/>, calls <see cref="DoPath"/> and then, every
/// frame, <see cref="OnUpdate"/>.
/// </summary>
public sealed class Agent2D(Node target)
{
    /// <summary>So that a path of one point has a length too.</summary>
    const float LeastDistance = 0.0001f;

    /// <summary>The share of the way that is behind whoever has reached a point.</summary>
    float[] timesTable = [];

    float totalDistance;
    float duration;
    float timmer;
    int curPathIndex;
    Action<int>? wayPointChanged;
    Action<PlayerDir>? directionChanged;
    Action? moveCompleted;

    /// <summary>What is moved.</summary>
    public Node Player { get; set; } = target;

    /// <summary>A second.</summary>
    public float MoveSpeed { get; set; }

    public List<HostVector2> Path { get; set; } = [];

    public bool Moving { get; private set; }

    /// <summary>There is a way that isn't at its end.</summary>
    public bool Ready { get; private set; }

    /// <param name="completed">The end is reached.</param>
    /// <param name="dirAction">Another part of the path begins; this is where it leads.</param>
    /// <param name="wayAction">Another part of the path begins; this is the point from which it starts.</param>
    public void SetCall(Action? completed, Action<PlayerDir>? dirAction, Action<int>? wayAction)
    {
        moveCompleted = completed;
        directionChanged = dirAction;
        wayPointChanged = wayAction;
    }

    /// <summary>Sets out from the first point. The path must not change on the way.</summary>
    public void DoPath(float moveSp)
    {
        if (Path.Count == 0)
            throw new IndexOutOfRangeException("A path needs at least one point.");
        MoveSpeed = moveSp;
        MeasurePath();
        duration = totalDistance / MoveSpeed;
        curPathIndex = -1;
        timmer = 0;
        Moving = Ready = true;
    }

    void MeasurePath()
    {
        totalDistance = LeastDistance;
        timesTable = new float[Path.Count];
        for (int i = 1; i < Path.Count; i++)
        {
            totalDistance += HostVector2.Distance(Path[i - 1], Path[i]);
            timesTable[i] = totalDistance;
        }
        for (int i = 1; i < Path.Count; i++)
            timesTable[i] /= totalDistance;
    }

    public void Stop() => Moving = false;

    public void Continue() => Moving = Ready;

    public void Cancel() => Moving = Ready = false;

    public void OnUpdate(float deltaTime)
    {
        if (!Moving || !Ready)
            return;
        timmer += deltaTime;
        float perc = Math.Min(timmer / duration, 1);
        int index = SegmentAt(perc);
        Player.Position = new(PlaceAt(perc, index), Player.Position.Z);
        if (index != curPathIndex)
            Report(index);
        if (perc < 1)
            return;
        Moving = Ready = false;
        moveCompleted?.Invoke();
    }

    int SegmentAt(float perc)
    {
        for (int i = 0; i < Path.Count - 1; i++)
        {
            if (perc <= timesTable[i + 1])
                return i;
        }
        return 0;
    }

    HostVector2 PlaceAt(float perc, int index)
    {
        if (perc <= 0 || Path.Count == 1)
            return Path[0];
        var way = Path[index + 1] - Path[index];
        float length = way.Length();
        float walked = totalDistance * (perc - timesTable[index]);
        return walked < length ? Path[index] + way * (walked / length) : Path[index + 1];
    }

    void Report(int index)
    {
        curPathIndex = index;
        wayPointChanged?.Invoke(index);
        if (index < Path.Count - 1)
            directionChanged?.Invoke(DirectionOf(Path[index + 1] - Path[index]));
    }

    static PlayerDir DirectionOf(HostVector2 way) => (Math.Sign(way.X), Math.Sign(way.Y)) switch
    {
        (-1, 1) => PlayerDir.LeftUp,
        (1, 1) => PlayerDir.RigthUp,
        (-1, -1) => PlayerDir.LeftDown,
        (1, -1) => PlayerDir.RigthDown,
        (-1, 0) => PlayerDir.Left,
        (1, 0) => PlayerDir.Right,
        (0, 1) => PlayerDir.Up,
        (0, -1) => PlayerDir.Down,
        _ => PlayerDir.None,
    };
}
