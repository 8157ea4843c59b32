using System.Diagnostics;
using System.Numerics;
using Orvane_Tools.Collections;
using Orvane_Tools.Core;

namespace Dev.Verbs;

/// <summary>Lets tools of the library do the same as the plain ones of .NET, and shows who is faster.</summary>
public sealed class RaceVerb : Verb
{
    /// <summary>Long enough for the runtime to have built its fastest code.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(0.5);

    public override string Help => "tools of the library beside the plain ones of .NET; build with -c Release";

    public override int Run(Arguments arguments)
    {
        Console.WriteLine($"{"",-20}{"items",8}{"library",12}{".NET",12}");
        foreach (int count in new[] { 1_000, 100_000 })
        {
            Matrices(count);
            Places("octree", count, new PointOctree<int>(new(50), new(100), allowDuplicates: true));
            Places("grid tree", count, new Spatial3DTree<int>(allowDuplicates: true));
        }
        return 0;
    }

    static void Matrices(int count)
    {
        var places = new Vector4[count];
        var ours = new Matrix4x4f[count];
        var plain = new Matrix4x4[count];
        for (int i = 0; i < count; i++)
        {
            places[i] = new Vector4(i, 1, 2, 1);
            ours[i] = Matrix4x4f.RotationX(i) * Matrix4x4f.Translation(new(i, 1, 2));
            plain[i] = Matrix4x4.CreateRotationX(i) * Matrix4x4.CreateTranslation(i, 1, 2);
        }
        var ourResults = new Matrix4x4f[count];
        var plainResults = new Matrix4x4[count];
        var moved = new Vector4[count];
        Compare("move a place", count,
            i => moved[i] = places[i] * ours[i],
            i => moved[i] = Vector4.Transform(places[i], plain[i]));
        Compare("multiply matrices", count,
            i => ourResults[i] = ours[i] * ours[0],
            i => plainResults[i] = plain[i] * plain[0]);
        Compare("invert a matrix", count,
            i => ourResults[i] = ours[i].Invert(),
            i => Matrix4x4.Invert(plain[i], out plainResults[i]));
    }

    /// <summary>The plain way is an array that is searched from end to end.</summary>
    static void Places(string name, int count, IPoint3DCollection<int> tree)
    {
        const int questions = 100;
        const float neighbours = 10;
        var random = new Random(1);
        var places = new Vector3[count];
        for (int i = 0; i < count; i++)
        {
            places[i] = new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) * 100;
            tree.Add(i, places[i]);
        }
        float radius = 100 * MathF.Cbrt(neighbours / count * 3 / (4 * MathF.PI));
        var found = new List<int>();
        Compare($"near, {name}", count,
            i =>
            {
                found.Clear();
                found.AddRange(tree.ShapeCast(new Sphere(places[i], radius)));
            },
            i =>
            {
                found.Clear();
                for (int other = 0; other < places.Length; other++)
                {
                    if (Vector3.DistanceSquared(places[other], places[i]) <= radius * radius)
                        found.Add(other);
                }
            },
            questions);
        var plain = places.ToArray();
        Compare($"move, {name}", count,
            i =>
            {
                var opposite = new Vector3(100) - places[i];
                tree.MoveItem(i, places[i], opposite);
                places[i] = opposite;
            },
            i => plain[i] = new Vector3(100) - plain[i]);
    }

    static void Compare(string what, int count, Action<int> library, Action<int> plain, int times = 0)
    {
        times = times == 0 ? count : times;
        Console.WriteLine($"{what,-20}{count,8}{Time(times, library),9:0.0} ns{Time(times, plain),9:0.0} ns");
    }

    /// <summary>What one item takes in the best of some rounds.</summary>
    static double Time(int count, Action<int> action)
    {
        double best = double.MaxValue;
        long begin = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(begin) < Patience)
        {
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < count; i++)
                action(i);
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalNanoseconds);
        }
        return best / count;
    }
}
