using System.Numerics;
using Host;
using Utility;

namespace Game.Tests.Utility;

public sealed class MathUtilsTests : IDisposable
{
    const int Draws = 100_000;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("marrowfel-");

    public MathUtilsTests() => _ = new App(folder.FullName, "1.0") { Random = new Random(3) };

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData(0, 5, 5)]
    [InlineData(1, 0, 2, 7, 0)]
    [InlineData(int.MaxValue, int.MaxValue, 0)]
    public void Wins_follow_the_weights(params int[] weights)
    {
        var wins = new int[weights.Length];
        for (int i = 0; i < Draws; i++)
            wins[MathUtils.GetRandomByWeight(weights)]++;
        double sum = weights.Sum(weight => (double)weight);
        for (int i = 0; i < weights.Length; i++)
        {
            Assert.Equal(weights[i] / sum, (double)wins[i] / Draws, 0.01);
            Assert.Equal(weights[i] == 0, wins[i] == 0);
        }
    }

    [Fact]
    public void Without_any_weight_the_first_wins()
    {
        Assert.Equal((0, 0, 0), (MathUtils.GetRandomByWeight([]), MathUtils.GetRandomByWeight([3]),
            MathUtils.GetRandomByWeight([0, 0, 0])));
        Assert.Equal("a", MathUtils.GetRandomByWeight(["a"], []));
        Assert.Equal("b", MathUtils.GetRandomByWeight(["a", "b", "c"], [0, 1, 0]));
    }

    /// <summary>However few numbers are left, a draw ends.</summary>
    [Fact]
    public void Numbers_repeat_only_when_all_were_drawn()
    {
        Assert.Equal(Enumerable.Range(0, 9), MathUtils.RandomNum(9, 9, false).Order());
        Assert.All(MathUtils.RandomNum(3, 2, false), number => Assert.InRange(number, 0, 1));

        var had = new HashSet<int>();
        var first = MathUtils.RandomNum(had, 3, 5, false);
        var rest = MathUtils.RandomNum(had, 2, 5, false);
        Assert.Equal(Enumerable.Range(0, 5), first.Concat(rest).Order());
        Assert.Single(MathUtils.RandomNum(had, 1, 5, false));
        Assert.Single(had);

        var taken = new List<int> { 2, 4 };
        Assert.Equal(3, MathUtils.RandomNum(taken, 5, 2));
        Assert.InRange(MathUtils.RandomNum(taken, 5, 2), 2, 4);
        Assert.Equal([2, 4, 3], taken);
        Assert.Equal((1, 7), (MathUtils.RandomNum(0, 2, 0), MathUtils.RandomNum(7, 8, 7)));
    }

    [Fact]
    public void Every_order_comes_equally_often()
    {
        var orders = new Dictionary<string, int>();
        for (int i = 0; i < Draws; i++)
        {
            char[] letters = ['a', 'b', 'c'];
            MathUtils.Shuffle(letters);
            string order = new(letters);
            orders[order] = orders.GetValueOrDefault(order) + 1;
        }
        Assert.Equal(6, orders.Count);
        Assert.All(orders.Values, count => Assert.Equal(Draws / 6.0, count, Draws * 0.01));
    }

    [Fact]
    public void Curves_end_where_they_should()
    {
        Vector3 from = new(0, 0, 0), aside = new(1, 2, 0), to = new(2, 0, 4);
        for (int pieces = 1; pieces <= 20; pieces++)
        {
            var curve = CurveUtils.GetBezierCurveWithThreePoints(from, aside, to, pieces, half: false);
            Assert.Equal((pieces + 1, from, to), (curve.Count, curve[0], curve[^1]));
            Assert.Equal(curve, CurveUtils.BezierCurveWithUnlimitPoints([from, aside, to], pieces));
        }
        var half = CurveUtils.GetBezierCurveWithThreePoints(from, aside, to, 4, half: true);
        Assert.Equal((3, new Vector3(1, 1, 1)), (half.Count, half[^1]));

        Assert.Null(CurveUtils.DrawCatmullRomSpline(4, false, [from, to]));
        Assert.Equal(10, CurveUtils.DrawCatmullRomSpline(4, false, [from, aside, to])!.Count);
        var loop = CurveUtils.DrawCatmullRomSpline(4, true, [from, aside, to])!;
        Assert.Equal((15, aside, aside, to, from), (loop.Count, loop[4], loop[5], loop[10], loop[^1]));
    }
}
