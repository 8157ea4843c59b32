using System.Diagnostics;
using Host;

namespace Dev.Verbs;

/// <summary>Measures frames of a page in a real window.</summary>
public sealed class BenchVerb : Verb
{
    const int WarmUp = 120;
    const float FrameTime = 1 / 60f;

    public override string Help => """
        [PAGE] [SUBJECT] [--frames 900] [--width 540] [--height 960] [--cpu]:
        frame times, garbage and memory; needs a display
        """;

    public override int Run(Arguments arguments)
    {
        string name = arguments.Names.FirstOrDefault("battle");
        var page = Found.All<Page>().Find(p => p.Name == name);
        if (page == null)
        {
            Console.WriteLine($"no page '{name}'");
            return 2;
        }
        int width = (int)arguments.Number("width", 540);
        int height = (int)arguments.Number("height", width * 16 / 9);
        // Pieces of the game ask it for preferences and texts; pages of the whole game start their own.
        _ = new App(Path.GetTempPath(), "0.0.0");
        var stage = new Stage();
        var place = new WindowPlace(width, height);
        using var window = new Window(stage, "Bench", place, !arguments.Has("cpu"), waitForScreen: false);
        page.Subject = arguments.Names.ElementAtOrDefault(1) ?? "";
        page.Build(stage);
        Console.WriteLine($"{page.Name}, {stage.Width} x {stage.Height}, {window.Renderer}");
        Measure(stage, window, WarmUp);
        Measure(stage, window, (int)arguments.Number("frames", 900)).Print();
        Console.WriteLine($"{stage.Batches} batches, {stage.Quads} quads");
        return 0;
    }

    static Measures Measure(Stage stage, Window window, int frames)
    {
        var measures = new Measures(frames);
        var before = Environment.CpuUsage.TotalTime;
        for (int i = 0; i < frames; i++)
        {
            long bytes = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            window.Poll();
            stage.Step(FrameTime);
            long stepped = Stopwatch.GetTimestamp();
            window.Show();
            measures.Steps[i] = Stopwatch.GetElapsedTime(start, stepped).TotalMilliseconds;
            measures.Paints[i] = Stopwatch.GetElapsedTime(stepped).TotalMilliseconds;
            measures.Bytes[i] = GC.GetAllocatedBytesForCurrentThread() - bytes;
        }
        measures.Processor = (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
        return measures;
    }

    /// <summary>What each frame took.</summary>
    sealed class Measures(int frames)
    {
        public readonly double[] Steps = new double[frames];
        public readonly double[] Paints = new double[frames];
        public readonly long[] Bytes = new long[frames];

        /// <summary>Of all cores and frames; on a busy machine it says more than the time that passed.</summary>
        public double Processor;

        public void Print()
        {
            Print("frame", [.. Steps.Zip(Paints, (step, paint) => step + paint)]);
            Print("step", Steps);
            Print("paint", Paints);
            Console.WriteLine($"processor  {Processor / frames:0.0} ms a frame");
            double clean = Bytes.Count(bytes => bytes == 0) / (double)frames;
            Console.WriteLine($"garbage    {Bytes.Average():0} bytes a frame, none in {clean:P0} of the frames");
            Console.WriteLine($"memory     {Environment.WorkingSet >> 20} MB");
        }

        static void Print(string what, double[] times)
        {
            var sorted = times.Order().ToArray();
            double median = sorted[sorted.Length / 2];
            double slow = sorted[sorted.Length * 95 / 100];
            Console.WriteLine($"{what,-10} median {median:0.00} ms, 95 % {slow:0.00}, worst {sorted[^1]:0.0}");
        }
    }
}
