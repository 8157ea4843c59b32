using SkiaSharp;
using static Art.Shapes;

namespace Art;

/// <summary>A hair style, drawn from the neck.</summary>
/// <param name="Front">Before the head.</param>
/// <param name="Back">Behind the head; it swings.</param>
/// <param name="Under">What a hat leaves to be seen; nothing where it hides all.</param>
public sealed record Hair(PartDrawing? Front, PartDrawing? Back = null, PartDrawing? Under = null)
{
    public bool CoversEars { get; init; }

    public static readonly Hair None = new(Front: null);
    public static readonly Hair Spiky = new(Hairs.Spikes, null, Hairs.LockUnderHat);
    public static readonly Hair Bob = new(Hairs.BobFront, Hairs.BobBack, Hairs.LocksUnderHat) { CoversEars = true };
    public static readonly Hair Tail = new(Hairs.TailFront, Hairs.TailBack, Hairs.LockUnderHat);
    public static readonly Hair Mohawk = new(Hairs.Crest, null, Hairs.LockUnderHat);
    public static readonly Hair Curls = new(Hairs.Cloud, null, Hairs.CurlsUnderHat) { CoversEars = true };
    public static readonly Hair Slick = new(Hairs.Swept, null, Hairs.LockUnderHat);
    public static readonly Hair Buns = new(Hairs.BunsFront, Hairs.BunsBack, Hairs.LockUnderHat);
    public static readonly Hair Long = new(Hairs.LongFront, Hairs.LongBack, Hairs.LocksUnderHat) { CoversEars = true };
}

static class Hairs
{
    static readonly Look Soft = new() { Depth = 9, Rim = 5, BackLight = 0.3f };

    public static void Spikes(Pen pen, Wearer who)
    {
        var spikes = Smooth(
            "62,-70! 54,-84 36,-78! 22,-90 2,-72! -10,-84 -22,-52! -30,-62 -40,-30! -58,-34! -54,-52 -82,-54! " +
            "-64,-76 -88,-96! -56,-100 -62,-130! -24,-118 -10,-144! 14,-120 44,-136! 48,-112 72,-104!");
        pen.Draw(spikes, who.Hair, Soft);
        Strands(pen, who, "M-14-136Q-16-118-26-104", "M-58-122Q-50-108-46-92", "M40-128Q36-114 26-104", "M-78-92Q-64-86-54-76");
    }

    public static void BobFront(Pen pen, Wearer who)
    {
        var cap = Smooth(
            "60,-68! 44,-88 20,-78 -4,-60 -20,-72! -24,-30 -30,0! -56,0 -70,-34 -66,-80 -36,-114 8,-124 46,-112 66,-84");
        pen.Draw(cap, who.Hair, Soft);
        Strands(pen, who, "M-20-72Q-4-96 26-104", "M-56-14Q-62-44-54-70", "M-42-6Q-46-34-42-58");
    }

    public static void BobBack(Pen pen, Wearer who) =>
        pen.Smooth("-20,-100 -62,-76 -68,-30 -54,2 -20,4 10,-10 20,-80", Behind(who));

    public static void TailFront(Pen pen, Wearer who)
    {
        var cap = Smooth("62,-66! 56,-86 30,-88 6,-70! -8,-78 -26,-56! -34,-44 -46,-40! -60,-66 -50,-100 -10,-122 34,-118 62,-96");
        pen.Draw(cap, who.Hair, Soft);
        Strands(pen, who, "M-42-84Q-12-106 30-104", "M-40-70Q-20-88 2-94");
        pen.Limb(-50, -92, -46, -74, 8, 8, who.Accent, Look.Small);
    }

    public static void TailBack(Pen pen, Wearer who)
    {
        pen.Smooth("-36,-86 -66,-102 -96,-80 -98,-40 -84,-4! -76,-24 -62,-18! -64,-52 -44,-66", Behind(who));
        pen.Line("M-62-88Q-84-70-84-30", 4, Tone.Shade(who.Hair, 1.1f));
    }

    public static void LongFront(Pen pen, Wearer who)
    {
        var cap = Smooth(
            "62,-64! 50,-90 30,-92 8,-62! 0,-80 -18,-50 -28,10! -50,14! -66,-30 -62,-82 -34,-116 8,-126 48,-112 66,-86");
        pen.Draw(cap, who.Hair, Soft);
        Strands(pen, who, "M4-80Q14-100 38-106", "M-44 4Q-54-36-44-72", "M-30-30Q-28-60-12-82");
    }

    public static void LongBack(Pen pen, Wearer who)
    {
        pen.Smooth("-20,-100 -56,-84 -66,-40 -62,10 -74,40! -40,34 -30,44! -10,20 10,-20 20,-80", Behind(who));
        pen.Line("M-52-20Q-50 10-58 32", 4, Tone.Shade(who.Hair, 1.1f));
    }

    public static void Crest(Pen pen, Wearer who)
    {
        var crest = Smooth(
            "48,-96! 20,-98 -20,-92 -50,-62! -74,-66! -72,-96 -92,-112! -60,-122 -62,-150! -30,-138 -16,-166! " +
            "8,-140 36,-158! 42,-128 66,-126!");
        pen.Draw(crest, who.Hair, Soft);
        Strands(pen, who, "M-18-154Q-14-128-24-106", "M-58-140Q-46-120-44-96", "M34-148Q30-124 18-108");
    }

    public static void Cloud(Pen pen, Wearer who)
    {
        var cloud = Oval(-40, -66, 24, 24);
        (float X, float Y, float Radius)[] curls =
            [(-46, -92, 24), (-22, -112, 26), (10, -120, 27), (40, -108, 23), (56, -90, 16), (-14, -84, 18), (16, -92, 16)];
        foreach (var (x, y, radius) in curls)
            cloud = cloud.Join(Oval(x, y, radius, radius));
        pen.Draw(cloud, who.Hair, Soft);
        Strands(pen, who, "M-34-108Q-20-122-6-110", "M12-112Q28-122 38-106", "M-52-82Q-40-96-26-84", "M-6-92Q8-102 18-92");
    }

    public static void Swept(Pen pen, Wearer who)
    {
        pen.Smooth("-52,-84! -30,-84 -24,-40! -42,-36! -58,-54", Tone.Shade(who.Hair, 0.9f), Look.Small);
        var top = Smooth(
            "58,-82! 30,-92 -10,-86 -34,-72! -52,-66! -88,-74! -70,-90 -84,-104! -54,-108 -20,-124 30,-132 72,-118! " +
            "60,-108 78,-94!");
        pen.Draw(top, who.Hair, Soft);
        Strands(pen, who, "M-56-84Q-10-104 40-106", "M-36-96Q0-116 40-118");
    }

    public static void BunsFront(Pen pen, Wearer who)
    {
        var cap = Smooth("60,-68! 50,-90 28,-84 18,-72! 4,-88 -18,-72 -30,-44! -48,-40! -58,-70 -44,-104 4,-120 46,-108 64,-86");
        pen.Draw(cap, who.Hair, Soft);
        Strands(pen, who, "M-40-74Q-18-104 14-106", "M22-84Q34-98 48-96");
    }

    public static void BunsBack(Pen pen, Wearer who)
    {
        pen.Oval(-44, -104, 23, 22, who.Hair);
        pen.Oval(34, -114, 19, 19, Behind(who));
        Strands(pen, who, "M-54-110Q-46-120-36-112");
    }

    public static void LockUnderHat(Pen pen, Wearer who) =>
        pen.Smooth("-52,-84! -20,-90! -26,-60 -38,-40! -42,-50 -54,-34! -60,-60", who.Hair, Soft);

    public static void LocksUnderHat(Pen pen, Wearer who)
    {
        pen.Smooth("-58,-84! -10,-90! -22,-56 -28,2! -50,8! -66,-30", who.Hair, Soft);
        Strands(pen, who, "M-44-4Q-52-36-42-72");
    }

    public static void CurlsUnderHat(Pen pen, Wearer who)
    {
        var puff = Oval(-46, -66, 21, 21).Join(Oval(-54, -42, 18, 18)).Join(Oval(-30, -76, 18, 16));
        pen.Draw(puff, who.Hair, Soft);
    }

    static SKColor Behind(Wearer who) => Tone.Shade(who.Hair, 0.45f);

    static void Strands(Pen pen, Wearer who, params ReadOnlySpan<string> lines)
    {
        foreach (string line in lines)
            pen.Line(line, 3.2f, Tone.Shade(who.Hair, 0.9f).Fade(0.75f));
    }
}
