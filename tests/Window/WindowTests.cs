using System.Diagnostics;
using Host;
using SDL;
using SkiaSharp;

namespace Tests.Window;

public sealed class WindowTests : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("window-");

    public void Dispose() => folder.Delete(recursive: true);

    [DisplayFact]
    public void A_click_reaches_what_is_seen_with_and_without_a_graphics_card()
    {
        foreach (bool useOpenGl in new[] { true, false })
        {
            var stage = new Stage();
            var pane = stage.Canvas(0).Add(new Pane { Colour = SKColors.Red, Catches = true });
            var place = new WindowPlace(450, 800, 100, 50);
            using var window = new global::Host.Window(stage, "Test", place, useOpenGl);
            Assert.Equal(useOpenGl ? "OpenGL" : "processor", window.Renderer);
            WaitFor(() => Seen(stage, window) == SKColors.Red);
            Display.Click(300, 400);
            WaitFor(() => Seen(stage, window) == SKColors.Lime);
            Assert.Equal(1, pane.Presses);
        }
    }

    /// <summary>On a display that exists only in memory: a real one needs a window manager for this.</summary>
    [Fact]
    public void A_full_screen_remembers_the_window_that_it_was()
    {
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "dummy"u8);
        try
        {
            var stage = new Stage();
            using var window = new global::Host.Window(stage, "Test", new(450, 700), useOpenGl: false);
            var place = window.Place;
            window.IsFullScreen = true;
            window.Poll();
            Assert.NotEqual(450, stage.Width);
            Assert.Equal(place with { IsFullScreen = true }, window.Place);
            window.IsFullScreen = false;
            window.Poll();
            Assert.Equal((450, 700, place), (stage.Width, stage.Height, window.Place));
        }
        finally
        {
            SDL3.SDL_ResetHint(SDL3.SDL_HINT_VIDEO_DRIVER);
        }
    }

    [DisplayFact]
    public void The_game_shows_a_picture_and_saves_when_it_is_told_to_end()
    {
        string program = typeof(Marrowfel.Options).Assembly.Location;
        using var game = Process.Start("dotnet", [program, "--data", folder.FullName]);
        WaitFor(() =>
        {
            Assert.False(game.HasExited);
            using var picture = Display.Look();
            return picture.Pixels.Distinct().Count() > 1000;
        });
        using (Process.Start("kill", $"{game.Id}"))
            Assert.True(game.WaitForExit(Patience));
        Assert.Equal(0, game.ExitCode);
        Assert.NotNull(new Preferences(Path.Combine(folder.FullName, "preferences.json")).Get("window"));
    }

    static SKColor Seen(Stage stage, global::Host.Window window)
    {
        window.Poll();
        stage.Step(1 / 60f);
        window.Show();
        using var picture = Display.Look();
        return picture.GetPixel(300, 400);
    }

    static void WaitFor(Func<bool> happened)
    {
        var clock = Stopwatch.StartNew();
        while (!happened())
            Assert.True(clock.Elapsed < Patience, "it did not happen");
    }

    /// <summary>Fills the screen and turns green at a press.</summary>
    sealed class Pane : Graphic, IPress
    {
        public int Presses { get; private set; }

        public override void Paint(Painter painter) => painter.Own(Node).DrawPaint(new SKPaint { Color = Colour });

        public void Down(Pointer pointer)
        {
            Presses++;
            Colour = SKColors.Lime;
        }

        public void Up(Pointer pointer)
        {
        }

        public void Exit(Pointer pointer)
        {
        }
    }
}
