using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using OrvaneSDK.Internationalization;

namespace Dev;

/// <summary>The real game with a new player, brought to where there is something to see.</summary>
public abstract class GamePage : Page
{
    const float FrameTime = 1 / 60f;

    static readonly string folder = Path.Combine(Path.GetTempPath(), "marrowfel-page");

    public sealed override void Build(Stage stage)
    {
        StartGame();
        if (HasLongTexts)
            I18n.Init(new LongTexts(I18n.Instance.CurrentHolder));
        ILifeScope? scope;
        do
        {
            stage.Step(FrameTime);
            scope = LifetimeScopeHelper.GetLifeScopeByType(MFLifetimeScope.LifetimeType);
        }
        while (scope?.Get<GuideExecutor>()?.GetPanel() == null);
        Arrange(scope, stage);
    }

    /// <summary>For a player without any saves.</summary>
    internal static void StartGame()
    {
        ForgetPlayer();
        var app = new App(folder, "1.0.0");
        app.Assets.IsImmediate = true;
        GameContent.AddTo(app.Assets);
        GameManager.GameStart();
    }

    /// <summary>Opens panels and gives the player what they shall show.</summary>
    protected abstract void Arrange(ILifeScope game, Stage stage);

    /// <summary>Drawn pictures and sounds stay, so that the next start is quick.</summary>
    static void ForgetPlayer()
    {
        if (!Directory.Exists(folder))
            return;
        foreach (string file in Directory.GetFiles(folder))
            File.Delete(file);
        foreach (string part in Directory.GetDirectories(folder).Where(part => Path.GetFileName(part) != "Cache"))
            Directory.Delete(part, recursive: true);
    }
}
