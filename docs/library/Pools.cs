using System.Text;
using Orvane_Tools.Core;
using Orvane_Tools.Pooling;

namespace Library.Examples;

/// <summary>Things that are lent and come back instead of being made anew.</summary>
public sealed class Pools
{
    [Fact]
    public void A_list_is_borrowed_for_a_moment()
    {
        var names = GlobalListPool<string>.Get();
        names.Add("Ada");
        string text = string.Join(", ", names);
        GlobalListPool<string>.Put(names);

        Assert.Equal("Ada", text);
    }

    sealed class Spark : IReusable
    {
        public float Heat = 1;

        public void Reuse() => Heat = 1;
    }

    [Fact]
    public void What_comes_back_is_as_good_as_new()
    {
        var sparks = new Pool<Spark>();
        var first = sparks.Get();
        first.Heat = 0;
        sparks.Put(first);

        Assert.Same(first, sparks.Get());
        Assert.Equal(1, first.Heat);
    }

    [Fact]
    public void A_pool_can_be_told_how_to_make_things()
    {
        var builders = new SpecializedPool<StringBuilder>(() => new(capacity: 1000)) { MaxSize = 4 };

        Assert.Equal(1000, builders.Get().Capacity);
    }
}
