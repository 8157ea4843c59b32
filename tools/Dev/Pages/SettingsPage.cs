using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The player's settings.</summary>
public sealed class SettingsPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage) => game.Need<SettingExecutor>().Show();
}
