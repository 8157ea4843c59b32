using Host;
using Utility;
using Velloway.Ostrel;

namespace Brast;

/// <summary>The first scope: waits until the platform is ready, then builds the scope of the framework.</summary>
public sealed class GamePrepareLifetimeScope : LifetimeScope
{
    const int FrameRate = 60;

    GameLifetimeScope? main;

    public override string Name => "Prepare";

    public void LaunchGame()
    {
        main = new GameLifetimeScope(ThisScope);
        main.Brast();
        TimeSystem.Init(true);
    }

    /// <summary>Writes what the game holds back; it may be killed at any moment from now on.</summary>
    public void SaveAll()
    {
        main?.Get<MFModule>(false)?.SaveAll();
        App.Current.Preferences.Save();
    }

    protected override void Configure() =>
        RegisterBuildCallback(() => this.Need<LifetimeMonoUtility>().Run(WaitForPlatform()));

    IEnumerator<float> WaitForPlatform()
    {
        yield return 0;
        App.Current.TargetFrameRate = FrameRate;
        Ostrel.Instance.SetOnLaunchCompleteAction(LaunchGame);
    }
}
