using static Art.HairStrokes;
using static Art.Shapes;

namespace Art;

/// <summary>Hair that ends above the neck.</summary>
static class ShortHair
{
    public static void Spikes(Pen pen, Wearer who)
    {
        pen.Smooth(
            "62,-70! 54,-84 36,-78! 22,-90 2,-72! -10,-84 -22,-52! -30,-62 -40,-30! -58,-34! -54,-52 -82,-54! " +
            "-64,-76 -88,-96! -56,-100 -62,-130! -24,-118 -10,-144! 14,-120 44,-136! 48,-112 72,-104!",
            who.Hair, Soft);
        pen.Strands(
            who, "M-14-136Q-16-118-26-104", "M-58-122Q-50-108-46-92", "M40-128Q36-114 26-104", "M-78-92Q-64-86-54-76");
    }

    public static void Slick(Pen pen, Wearer who)
    {
        pen.Smooth("-52,-84! -30,-84 -24,-40! -42,-36! -58,-54", Tone.Shade(who.Hair, 0.9f), Look.Small);
        pen.Smooth(
            "58,-82! 30,-92 -10,-86 -34,-72! -52,-66! -88,-74! -70,-90 -84,-104! -54,-108 -20,-124 30,-132 72,-118! " +
            "60,-108 78,-94!",
            who.Hair, Soft);
        pen.Strands(who, "M-56-84Q-10-104 40-106", "M-36-96Q0-116 40-118");
    }

    public static void Bowl(Pen pen, Wearer who)
    {
        pen.Smooth(
            "66,-66! 40,-72 10,-70 -14,-64! -18,-36! -56,-30! -68,-62 -54,-106 -12,-126 34,-122 64,-96",
            who.Hair, Soft);
        pen.Strands(who, "M-40-42Q-44-72-20-102", "M-4-74Q0-96 16-110", "M28-78Q34-94 32-108");
    }

    public static void LockUnderHat(Pen pen, Wearer who) =>
        pen.Smooth("-52,-84! -20,-90! -26,-60 -38,-40! -42,-50 -54,-34! -60,-60", who.Hair, Soft);

    public static void CurlsUnderHat(Pen pen, Wearer who) =>
        pen.Draw(Oval(-46, -66, 21, 21).Join(Oval(-54, -42, 18, 18)).Join(Oval(-30, -76, 18, 16)), who.Hair, Soft);
}
