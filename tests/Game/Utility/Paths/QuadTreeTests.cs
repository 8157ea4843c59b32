using System.Numerics;
using Utility;

namespace Game.Tests.Utility.Paths;

public class QuadTreeTests
{
    /// <summary>It finds what a look at every thing finds, also when it is used again.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    [InlineData(3, 6)]
    public void Finds_what_is_there(int splitCount, int depthLimit)
    {
        var random = new Random(9);
        var tree = new QuadTree<string>(splitCount, depthLimit, 0, 0, 100, 100);
        var found = new List<string>();
        for (int round = 0; round < 20; round++)
        {
            var quads = new Dictionary<string, Quad>();
            for (int i = 0; i < 150; i++)
            {
                string name = $"{random.Next(100)}";        // some come again and are moved
                quads[name] = Any();
                tree.Insert(name, quads[name]);
            }
            Assert.Equal(depthLimit > 0, tree.CountBranches() > 1);
            foreach (var (name, quad) in quads)
            {
                var point = new Vector2(quad.MinX, quad.MaxY);
                var area = Any();
                Agree(tree.SearchPoint(point, found), other => other.Contains(point.X, point.Y));
                Assert.Contains(tree.SearchPoint(point), found);
                Agree(tree.SearchArea(area, found), other => other.Intersects(area));
                bool hits = tree.FindCollisions(name, found);
                found.Add(name);
                Agree(hits || found.Count == 1, other => other.Intersects(quad));
            }
            tree.Clear();
            Assert.Equal((1, null), (tree.CountBranches(), tree.SearchPoint(new Vector2(50, 50))));

            void Agree(bool isAny, Func<Quad, bool> isWanted)
            {
                var wanted = quads.Where(pair => isWanted(pair.Value)).Select(pair => pair.Key);
                Assert.Equal(wanted.Order(), found.Order());
                Assert.Equal(found.Count > 0, isAny);
            }
        }

        Quad Any()
        {
            float x = random.Next(90);
            float y = random.Next(90);
            return new Quad(x, y, x + random.Next(1, 20), y + random.Next(1, 20));
        }
    }
}
