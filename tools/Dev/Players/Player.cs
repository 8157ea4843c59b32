using Host;

namespace Dev.Players;

/// <summary>Somebody who plays: looks at the game now and then, and does one thing.</summary>
abstract class Player(FastGame game, Random random)
{
    protected FastGame Game { get; } = game;
    protected Random Random { get; } = random;
    protected Stage Stage => Game.Stage;

    /// <summary>Seconds between two things that the player does.</summary>
    public abstract float Pause { get; }

    public abstract void Act();

    protected void Press(Node node)
    {
        var middle = Stage.ToPixel(node.ToWorld(node.Area.Middle));
        Stage.Pointer.Send(Input.Down, middle);
        Game.Step();
        Stage.Pointer.Send(Input.Up, middle);
        Game.Step();
    }

    protected void PressBack()
    {
        Stage.Pointer.Send(Input.Back);
        Game.Step();
    }

    public void Wait(float seconds)
    {
        for (float time = 0; time < seconds; time += FastGame.FrameTime)
            Game.Step();
    }

    protected T Pick<T>(IReadOnlyList<T> choices) => choices[Random.Next(choices.Count)];
}
