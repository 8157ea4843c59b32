using Host;
using Orvane_Tools.Components;

namespace Library.Tests.Dispatch;

public sealed class CallProviderTests
{
    readonly App app = new(Path.GetTempPath(), "1.0");
    readonly Stage stage = new();
    string heard = "";

    void A() => heard += "A";
    void B() => heard += "B";
    void C() => heard += "C";

    /// <summary>Takes all the time that there is for a frame.</summary>
    void Slow()
    {
        heard += "S";
        Thread.Sleep(60);
    }

    string Step()
    {
        heard = "";
        stage.Step(0.01f);
        return heard;
    }

    [Fact]
    public void Periodic_listeners_take_turns()
    {
        foreach (var listener in new[] { A, Slow, B, C })
            CallProvider.AddPeriodicUpdateListener(listener);
        Assert.Equal("", Step());
        CallProvider.MaxPeriodicUpdateDuration = 50;
        Assert.Equal("AS", Step());
        Assert.Equal("BCAS", Step());
        CallProvider.RemovePeriodicUpdateListener(Slow);
        Assert.Equal("BCA", Step());
        CallProvider.RemovePeriodicUpdateListener(A);
        CallProvider.AddPeriodicUpdateListener(A);
        CallProvider.AddPeriodicUpdateListener(Slow);
        CallProvider.RemovePeriodicUpdateListener(Slow);
        Assert.Equal("BCA", Step());
        Assert.Throws<ArgumentException>(() => CallProvider.MaxPeriodicUpdateDuration = float.NaN);
    }

    [Fact]
    public void There_is_one_and_none_after_the_end()
    {
        var placed = stage.Field.Child("placed").Add<CallProvider>();
        Assert.Same(placed, CallProvider.Instance);
        var second = stage.Field.Child("second").Add<CallProvider>();
        Assert.True(second.Gone());
        placed.Destroy();
        var made = CallProvider.Instance;
        Assert.Equal("Singleton Container", made.Node.Name);
        stage.Step(0.01f);
        Assert.Same(made, CallProvider.Instance);
        app.Quit();
        Assert.True(CallProvider.CanAccessInstance);
        made.Destroy();
        Assert.False(CallProvider.CanAccessInstance);
        Assert.Throws<InvalidOperationException>(() => CallProvider.Instance);
    }
}
