using Brast;
using Host;

namespace Dev.Pages;

/// <summary>What a new player sees after the loading screen.</summary>
public sealed class MainPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
    }
}
