using System.Diagnostics;
using System.Numerics;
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
            Matrices(count);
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

    static void Compare(string what, int count, Action<int> library, Action<int> plain) =>
        Console.WriteLine($"{what,-20}{count,8}{Time(count, library),9:0.0} ns{Time(count, plain),9:0.0} ns");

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
