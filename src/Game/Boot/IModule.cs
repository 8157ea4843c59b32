namespace Brast;

/// <summary>A part of the program that is entered and left as a whole.</summary>
public interface IModule : IExecutor
{
    void Enter();
    void Exit();
    void Foreground();
    void Background();
}
