using Brast;
using Brast.UI;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The player's settings. Subject "other": changed ones, and breaks are bought off.</summary>
public sealed class SettingsPage : GamePage
{
    public override string[] States => ["other"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        if (Subject == "other")
        {
            var user = game.Need<UserManager>();
            user.SoundFxFlag.Value = user.ShakeFlag.Value = false;
            game.Need<StoreManager>().StoreSaveData.RemoveAdvertising = true;
        }
        game.Need<SettingExecutor>().Show();
        stage.Step(0);
        var panel = (SettingPanel)game.Need<SettingExecutor>().GetPanel()!;
        // Shown where a publisher has such pages.
        foreach (var link in (IButton[])[panel.rateBtn, panel.reportBtn, panel.privacyBtn, panel.tosBtn])
            link.Node.Active = Subject == "other";
    }
}
