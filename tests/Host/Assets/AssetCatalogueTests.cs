using Host;

namespace Tests.Host;

public sealed class AssetCatalogueTests
{
    readonly Stage stage = new();
    readonly AssetCatalogue assets = new();
    readonly List<Picture> made = [];

    public AssetCatalogueTests()
    {
        foreach (string name in new[] { "a", "b", "c" })
            assets.Add(name, () => Make(name), "letters");
        assets.Add<Picture>("broken", () => throw new InvalidOperationException("no ink"), "letters", "broken");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_label_gives_its_assets_in_order_between_two_frames(bool isImmediate)
    {
        assets.IsImmediate = isImmediate;
        var handle = assets.LoadAll<Picture>("letters");
        int thread = 0;
        handle.WhenDone(_ => thread = Environment.CurrentManagedThreadId);
        Assert.False(handle.IsDone);
        Wait(handle);
        Assert.Equal(Environment.CurrentManagedThreadId, thread);
        Assert.Equal(["a", "b", "c"], handle.Result!.Select(picture => picture.Name));
        Assert.Equal(1, handle.Progress);
    }

    [Fact]
    public void What_is_missing_or_fails_ends_without_a_result()
    {
        assets.IsImmediate = true;
        foreach (var handle in new[] { assets.Load<Picture>("unknown"), assets.Load<Picture>("broken") })
        {
            Wait(handle);
            Assert.Null(handle.Result);
        }
        Assert.Empty(Wait(assets.LoadAll<Picture>("unknown")).Result!);
        Assert.Empty(Wait(assets.LoadAll<string>("letters")).Result!);
    }

    [Fact]
    public void An_asset_is_shared_until_nobody_holds_it()
    {
        assets.IsImmediate = true;
        var one = Wait(assets.Load<Picture>("a"));
        var all = Wait(assets.LoadAll<Picture>("letters"));
        var late = assets.Load<Picture>("b");
        late.WhenDone(_ => Assert.Fail("released before it was done"));
        late.Release();
        stage.Step(0);
        Assert.Same(one.Result, all.Result![0]);
        all.Release();
        all.Release();
        assets.ReleaseUnused();
        Assert.Equal([false, true, true], made.Select(picture => picture.IsGone));
        Assert.False(Wait(assets.Load<Picture>("b")).Result!.IsGone);
    }

    T Wait<T>(T handle) where T : AssetHandle
    {
        while (!handle.IsDone)
            stage.Step(0);
        return handle;
    }

    Picture Make(string name)
    {
        var picture = new Picture(name);
        lock (made)
            made.Add(picture);
        return picture;
    }

    sealed record Picture(string Name) : IDisposable
    {
        public bool IsGone { get; private set; }
        public void Dispose() => IsGone = true;
    }
}
