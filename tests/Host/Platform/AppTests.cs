using Host;

namespace Tests.Host;

public sealed class AppTests : IDisposable
{
    readonly Folder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void At_the_end_everybody_saves_though_one_fails()
    {
        // A folder in the file's place: it can't be written, and that is no reason to fall over at the end.
        Directory.CreateDirectory(folder["full/preferences.json"]);
        var full = new App(folder["full"], "1.0");
        full.Preferences.Set("a", "b");
        full.Quit();
        var app = new App(folder["data"], "1.0");
        int calls = 0;
        app.Quitting += () => throw new InvalidOperationException("full disk");
        app.Quitting += () => app.Preferences.Set("calls", $"{++calls}");
        app.Quit();
        app.Quit();
        Assert.Equal("1", new App(folder["data"], "1.1").Preferences.Get("calls"));
    }

    [Fact]
    public void Only_web_addresses_reach_the_browser()
    {
        var opened = new List<string>();
        var app = new App(folder["data"], "1.0") { Browser = address => opened.Add(address.AbsoluteUri) };
        string[] refused = ["file:///etc/passwd", "javascript:alert(1)", "/bin/sh", "--help", "", "ftp://a.b"];
        foreach (string address in refused)
            app.OpenAddress(address);
        Assert.Empty(opened);
        app.OpenAddress("https://example.org/a b?q=\"$(reboot)\"");
        Assert.Equal(["https://example.org/a%20b?q=%22$(reboot)%22"], opened);
    }

    [Fact]
    public async Task A_folder_has_one_game_at_a_time_and_the_second_calls_it()
    {
        using (var first = DataFolder.TryTake(folder["data"])!)
        {
            Assert.False(first.IsCalled());
            Assert.Throws<TimeoutException>(() => DataFolder.TryTake(folder["data"], attempts: 2));
            Assert.True(first.IsCalled());
            Assert.False(first.IsCalled());
            var second = Task.Run(() => DataFolder.TryTake(folder["data"]));
            Assert.True(SpinWait.SpinUntil(first.IsCalled, TimeSpan.FromSeconds(10)));
            Assert.Null(await second);
        }
        using var next = DataFolder.TryTake(folder["data"], attempts: 1);
        Assert.NotNull(next);
    }

    [Fact]
    public void The_machine_tells_its_time_since_boot_with_sleep_and_which_boot_it_is()
    {
        var clock = new MachineClock();
        Assert.InRange(clock.SinceBoot.TotalMilliseconds, Environment.TickCount64 - 1, double.MaxValue);
        Assert.Equal(clock.BootIdentity, new MachineClock().BootIdentity);
        Assert.NotEqual("", clock.BootIdentity);
    }
}
