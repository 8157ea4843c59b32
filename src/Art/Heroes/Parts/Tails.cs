namespace Art;

/// <summary>Tails of animals, drawn from the hip.</summary>
static class Tails
{
    public static void Cat(Pen pen, Wearer who)
    {
        pen.Thick("M-20 0Q-66 12-66-26Q-66-50-84-54", 17, who.Skin, Look.Small);
        pen.Line("M-72-6L-58-2M-74-26L-58-26M-80-46L-66-40", 5, Tone.Shade(who.Skin, 0.9f));
    }

    public static void Mouse(Pen pen, Wearer who) =>
        pen.Thick("M-20 4Q-56 22-74 0Q-86-18-104-8", 9, Tone.Hex("#FF9FB0"), Look.Small);

    public static void Badger(Pen pen, Wearer who) =>
        pen.Smooth("-20,-12 -48,-14 -66,-2! -50,10 -22,10", who.Skin, Look.Small);

    public static void Wolf(Pen pen, Wearer who)
    {
        pen.Smooth("-16,-10 -54,-18 -86,-42 -104,-30! -100,-4 -64,18 -20,10", who.Skin);
        pen.Smooth("-80,-34 -104,-30! -100,-8 -82,2! -84,-14", Tone.Mix(who.Skin, Palette.OffWhite, 0.7f), Look.Mark);
    }

    public static void Bear(Pen pen, Wearer who) => pen.Disc(-34, 0, 13, who.Skin, Look.Small);

    public static void Rabbit(Pen pen, Wearer who) => pen.Disc(-38, 0, 16, Palette.OffWhite, Look.Small);
}
