using Host;
using Orvane_Tools.Components;

namespace Library.Tests.Dispatch;

public sealed class MainThreadDispatchTests
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    readonly Stage stage = new();

    public MainThreadDispatchTests()
    {
        _ = new App(Path.GetTempPath(), "1.0");
        stage.Failed += (fault, _) => throw fault;
        MainThreadDispatch.Initialize();
        MainThreadDispatch.Initialize();
    }

    /// <summary>Frames go on until a task is done.</summary>
    void StepUntilDone(Task task) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            stage.Step(0.01f);
            return task.IsCompleted;
        },
        Patience));

    [Fact]
    public async Task Two_requests_at_once_are_both_done()
    {
        var main = Thread.CurrentThread;
        var both = Task.Run(() => Task.WhenAll(
            MainThreadDispatch.Invoke(() => (1, Thread.CurrentThread)),
            MainThreadDispatch.Invoke(() => (2, Thread.CurrentThread), Patience)));
        StepUntilDone(both);
        Assert.Equal([(1, main), (2, main)], await both);
    }

    [Fact]
    public async Task The_main_thread_serves_itself_at_once()
    {
        var sum = MainThreadDispatch.Invoke(() => 1 + MainThreadDispatch.Invoke(() => 2).GetAwaiter().GetResult());
        Assert.True(sum.IsCompleted);
        Assert.Equal(3, await sum);
        bool isCalled = false;
        MainThreadDispatch.Await(() => false, () => isCalled = true);
        Assert.True(isCalled);
    }

    [Fact]
    public async Task An_error_comes_back_as_it_is()
    {
        var error = new TimeoutException();
        Func<int, int> fails = _ => throw error;
        var requests = Task.Run(() => new Task[]
        {
            MainThreadDispatch.Invoke(() => fails(1), Patience),
            MainThreadDispatch.Invoke(fails, 1),
            Task.Run(() => MainThreadDispatch.Await(() => fails(1) > 0, () => { })),
        });
        StepUntilDone(requests);
        foreach (var request in await requests)
        {
            StepUntilDone(request);
            Assert.Same(error, await Assert.ThrowsAsync<TimeoutException>(() => request));
        }
    }

    [Theory]
    [InlineData(1, typeof(TimeoutException))]
    [InlineData(-5, typeof(ArgumentOutOfRangeException))]
    public async Task What_fails_for_its_time_is_never_done(int milliseconds, Type error)
    {
        bool isDone = false;
        var timeout = TimeSpan.FromMilliseconds(milliseconds);
        var late = Task.Run(() => MainThreadDispatch.Invoke(() => isDone = true, timeout));
        // Whoever awaits lends his thread to others: the main thread itself could get the request.
        Assert.True(SpinWait.SpinUntil(() => late.IsCompleted, Patience));
        await Assert.ThrowsAsync(error, () => late);
        stage.Step(0.01f);
        Assert.False(isDone);
    }

    [Fact]
    public void Who_waits_comes_first_and_a_condition_may_take_some_frames()
    {
        var order = new List<string>();
        MainThreadDispatch.InvokeAsync(() => order.Add("nobody waits"));
        var request = Task.Run(() => MainThreadDispatch.Invoke(() => order.Add("somebody waits")));
        Thread.Sleep(50);
        StepUntilDone(request);
        Assert.Equal(["somebody waits", "nobody waits"], order);

        int tests = 0;
        var condition = Task.Run(() => MainThreadDispatch.Await(() => ++tests == 3, () => order.Add($"{tests}")));
        StepUntilDone(condition);
        Assert.Equal("3", order[^1]);
    }

    [Fact]
    public void Before_the_start_everything_says_so()
    {
        _ = new App(Path.GetTempPath(), "1.0");
        Assert.Throws<InvalidOperationException>(() => MainThreadDispatch.InvokeAsync(() => { }));
        Assert.True(MainThreadDispatch.Invoke(() => { }).IsFaulted);
    }
}
