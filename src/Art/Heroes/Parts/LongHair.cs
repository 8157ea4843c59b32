using SkiaSharp;
using static Art.HairStrokes;

namespace Art;

/// <summary>Hair with a part behind the head that swings.</summary>
static class LongHair
{
    public static void Bob(Pen pen, Wearer who)
    {
        pen.Smooth(
            "60,-68! 44,-88 20,-78 -4,-60 -20,-72! -24,-30 -30,0! -56,0 -70,-34 -66,-80 -36,-114 8,-124 46,-112 66,-84",
            who.Hair, Soft);
        pen.Strands(who, "M-20-72Q-4-96 26-104", "M-56-14Q-62-44-54-70", "M-42-6Q-46-34-42-58");
    }

    public static void BobBack(Pen pen, Wearer who) =>
        pen.Smooth("-20,-100 -62,-76 -68,-30 -54,2 -20,4 10,-10 20,-80", Behind(who));

    public static void Long(Pen pen, Wearer who)
    {
        pen.Smooth(
            "62,-64! 50,-90 30,-92 8,-62! 0,-80 -18,-50 -28,10! -50,14! -66,-30 -62,-82 -34,-116 8,-126 48,-112 66,-86",
            who.Hair, Soft);
        pen.Strands(who, "M4-80Q14-100 38-106", "M-44 4Q-54-36-44-72", "M-30-30Q-28-60-12-82");
    }

    public static void LongBack(Pen pen, Wearer who)
    {
        pen.Smooth("-20,-100 -56,-84 -66,-40 -62,10 -74,40! -40,34 -30,44! -10,20 10,-20 20,-80", Behind(who));
        pen.Strands(who, "M-52-20Q-50 10-58 32");
    }

    public static void Tail(Pen pen, Wearer who)
    {
        pen.Smooth(
            "62,-66! 56,-86 30,-88 6,-70! -8,-78 -26,-56! -34,-44 -46,-40! -60,-66 -50,-100 -10,-122 34,-118 62,-96",
            who.Hair, Soft);
        pen.Strands(who, "M-42-84Q-12-106 30-104", "M-40-70Q-20-88 2-94");
        pen.Limb(-50, -92, -46, -74, 8, 8, who.Accent, Look.Small);
    }

    public static void TailBack(Pen pen, Wearer who)
    {
        pen.Smooth("-36,-86 -66,-102 -96,-80 -98,-40 -84,-4! -76,-24 -62,-18! -64,-52 -44,-66", Behind(who));
        pen.Strands(who, "M-62-88Q-84-70-84-30");
    }

    public static void Pigtails(Pen pen, Wearer who)
    {
        pen.Smooth(
            "62,-64! 54,-84 34,-86 14,-66! 2,-84 -20,-70 -32,-42! -48,-40! -60,-70 -46,-106 2,-122 46,-110 64,-88",
            who.Hair, Soft);
        pen.Strands(who, "M-46-74Q-26-104 4-108", "M18-80Q26-96 44-98");
        pen.Limb(-52, -106, -40, -90, 8, 8, who.Accent, Look.Small);
    }

    public static void Buns(Pen pen, Wearer who)
    {
        pen.Smooth(
            "60,-68! 50,-90 28,-84 18,-72! 4,-88 -18,-72 -30,-44! -48,-40! -58,-70 -44,-104 4,-120 46,-108 64,-86",
            who.Hair, Soft);
        pen.Strands(who, "M-40-74Q-18-104 14-106", "M22-84Q34-98 48-96");
    }

    public static void BunsBack(Pen pen, Wearer who)
    {
        pen.Oval(34, -114, 19, 19, Behind(who));
        pen.Oval(-44, -104, 23, 22, who.Hair);
        pen.Strands(who, "M-56-106Q-52-120-40-114Q-32-106-42-102");
    }

    public static void Knot(Pen pen, Wearer who)
    {
        pen.Smooth(
            "60,-74! 44,-96 14,-98 -12,-84 -28,-52! -46,-42! -58,-70 -48,-102 -8,-122 34,-116 62,-92",
            who.Hair, Soft);
        pen.Strands(who, "M50-86Q20-112-16-114", "M-34-62Q-30-94-14-110", "M20-96Q0-108-16-112");
    }

    public static void KnotBack(Pen pen, Wearer who)
    {
        pen.Smooth("-4,-116 -28,-118 -48,-138 -44,-164 -18,-172 6,-158 8,-134", who.Hair, Soft);
        pen.Strands(who, "M-36-146Q-24-164-8-154Q0-142-14-138");
        pen.Limb(-30, -118, 0, -122, 7, 7, who.Accent, Look.Small);
    }

    public static void LocksUnderHat(Pen pen, Wearer who)
    {
        pen.Smooth("-58,-84! -10,-90! -22,-56 -28,2! -50,8! -66,-30", who.Hair, Soft);
        pen.Strands(who, "M-44-4Q-52-36-42-72");
    }

    static SKColor Behind(Wearer who) => Tone.Shade(who.Hair, 0.45f);
}
