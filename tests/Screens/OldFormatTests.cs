using Marrowfel.UI;

namespace Screens.Tests;

/// <summary>Saves of a version that this one can't read.</summary>
public sealed class OldFormatTests : PlayedGame
{
    [Fact]
    public void They_are_kept_aside_and_the_player_is_told()
    {
        Run.App.Preferences.Set("save-format", "0");
        Restart();
        string kept = Assert.Single(Directory.GetDirectories(Run.App.DataFolder, "SaveData.old-*"));
        Assert.NotEmpty(Directory.GetFiles(kept));
        var message = (SellConfirmPanel)Get<SellConfirmExecutor>().GetPanel()!;
        Assert.Contains(kept, message.guideText.Text);
        Restart();
        Assert.Null(Get<SellConfirmExecutor>().GetPanel());
    }
}
