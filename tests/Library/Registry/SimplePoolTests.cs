/*
 * Checks that a pool holds no more than its limit and lends the last item it took first.
 */
using Marrowfel;

namespace Library.Tests.Registry;

public sealed class SimplePoolTests
{
    [Fact]
    public void Keeps_so_many_and_none_twice()
    {
        var pool = new SimplePool<List<int>>(3);
        List<int> last = [];
        pool.Recycle([]);
        pool.Recycle([]);
        pool.Recycle(last);
        pool.Recycle(last);
        pool.Recycle([]);
        Assert.Equal(3, pool.Size());
        Assert.Same(last, pool.Get());
        // Two items are left after Get; the limit of 1 drops one at once, and a negative limit
        // counts as 0.
        pool.maxSize = 1;
        Assert.Equal(1, pool.Size());
        pool.maxSize = -4;
        Assert.Equal((0, 0), (pool.maxSize, pool.Size()));
    }
}
