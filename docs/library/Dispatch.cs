using Host;
using Orvane_Tools.Components;

namespace Library.Examples;

/// <summary>Something to do in every frame, and things that only the main thread may do.</summary>
public sealed class Dispatch
{
    readonly App app = new(Path.GetTempPath(), "1.0");
    readonly Stage stage = new();

    [Fact]
    public void A_download_shows_how_far_it_is()
    {
        var bar = new Node("progress").Under(stage.Canvas(2));
        MainThreadDispatch.Initialize();

        var download = Task.Run(async () =>
        {
            for (int part = 1; part <= 4; part++)
                await MainThreadDispatch.Invoke(() => bar.Scale = new(part / 4f, 1));
        });
        while (!download.IsCompleted)
            stage.Step(1 / 60f);

        Assert.Equal(1, bar.Scale.X);
    }

    [Fact]
    public void Anybody_can_follow_the_frames()
    {
        int frames = 0;
        CallProvider.AddUpdateListener(() => frames++);
        stage.Step(1 / 60f);
        stage.Step(1 / 60f);

        Assert.Equal(2, frames);
    }

    [Fact]
    public void What_may_wait_gets_a_part_of_each_frame()
    {
        int looks = 0;
        CallProvider.MaxPeriodicUpdateDuration = 1000;
        CallProvider.AddPeriodicUpdateListener(() => looks++);
        stage.Step(1 / 60f);

        Assert.Equal(1, looks);
    }

    sealed class Weather : SingletonBehaviour<Weather>
    {
        public float Wind { get; set; }
    }

    [Fact]
    public void There_is_one_weather_for_all()
    {
        Weather.Instance.Wind = 3;

        Assert.Equal(3, Weather.Instance.Wind);
        Assert.False(app.HasQuit);
    }
}
