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

    public static void Mohawk(Pen pen, Wearer who)
    {
        pen.Smooth(
            "48,-96! 20,-98 -20,-92 -50,-62! -74,-66! -72,-96 -92,-112! -60,-122 -62,-150! -30,-138 -16,-166! " +
            "8,-140 36,-158! 42,-128 66,-126!",
            who.Hair, Soft);
        pen.Strands(who, "M-18-154Q-14-128-24-106", "M-58-140Q-46-120-44-96", "M34-148Q30-124 18-108");
    }

    public static void Curls(Pen pen, Wearer who)
    {
        (float X, float Y, float Radius)[] curls =
        [
            (-40, -66, 24), (-46, -92, 24), (-22, -112, 26), (10, -120, 27), (40, -108, 23), (56, -90, 16),
            (-14, -84, 18),
            (16, -92, 16),
        ];
        var cloud = curls.Select(curl => Oval(curl.X, curl.Y, curl.Radius, curl.Radius)).Aggregate((a, b) => a.Join(b));
        pen.Draw(cloud, who.Hair, Soft);
        pen.Strands(
            who, "M-34-108Q-20-122-6-110", "M12-112Q28-122 38-106", "M-52-82Q-40-96-26-84", "M-6-92Q8-102 18-92");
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

    /// <summary>A roll of hair that goes ahead of its owner.</summary>
    public static void Quiff(Pen pen, Wearer who)
    {
        pen.Smooth("-50,-90! -22,-92 -20,-44! -34,-30! -50,-40 -60,-66", Tone.Shade(who.Hair, 0.6f), Look.Small);
        pen.Smooth(
            "52,-78! 30,-90 0,-84 -28,-72! -58,-72! -64,-100 -40,-124 -14,-130 18,-158 66,-162 92,-136 88,-106 66,-92",
            who.Hair, Soft);
        pen.Strands(who, "M-42-94Q0-108 34-134Q52-148 70-138Q80-126 66-116Q56-112 50-122", "M-30-114Q-4-122 16-142");
    }

    public static void Bowl(Pen pen, Wearer who)
    {
        pen.Smooth(
            "66,-66! 40,-72 10,-70 -14,-64! -18,-36! -56,-30! -68,-62 -54,-106 -12,-126 34,-122 64,-96",
            who.Hair, Soft);
        pen.Strands(who, "M-40-42Q-44-72-20-102", "M-4-74Q0-96 16-110", "M28-78Q34-94 32-108");
    }

    /// <summary>Burns upwards.</summary>
    public static void Flame(Pen pen, Wearer who)
    {
        pen.Smooth(
            "62,-70! 50,-86 30,-80! 16,-92 0,-74! -14,-84 -26,-50! -46,-40! -66,-62 -74,-100 -92,-132! -62,-126 " +
            "-54,-160! -34,-146 -18,-170 -22,-206! 12,-180 26,-152 42,-178! 62,-146 72,-120 66,-90",
            who.Hair, Soft);
        pen.Inside(Smooth("50,-92 20,-100 -30,-66 -54,-90 -48,-124 -20,-140 -12,-172! 16,-140 44,-146! 60,-112"), () =>
            pen.Smooth("44,-86 10,-96 -34,-70 -40,-104 -18,-124 -8,-152! 14,-122 38,-130! 52,-104",
                Tone.Mix(who.Hair, Palette.Gold, 0.75f), Look.Mark));
    }

    public static void LockUnderHat(Pen pen, Wearer who) =>
        pen.Smooth("-52,-84! -20,-90! -26,-60 -38,-40! -42,-50 -54,-34! -60,-60", who.Hair, Soft);

    public static void CurlsUnderHat(Pen pen, Wearer who) =>
        pen.Draw(Oval(-46, -66, 21, 21).Join(Oval(-54, -42, 18, 18)).Join(Oval(-30, -76, 18, 16)), who.Hair, Soft);
}
