namespace Art;

/// <summary>What answers the player's finger.</summary>
static class Clicks
{
    public static readonly Sound[] All =
    [
        new("Se_button", -24, () => new Take(0.14)
            .Drop(0, 1500, 620, 0.012, 0.022, 0.8)
            .Hiss(0, 3800, 0.004, 0.35)),

        // A fourth lower, with some of the reels' weight.
        new("Se_slotbutton", -21, () => new Take(0.4)
            .Drop(0, 1120, 465, 0.014, 0.03, 0.8)
            .Hiss(0, 2900, 0.005, 0.35)
            .Drop(0.01, 240, 78, 0.035, 0.06, 0.5)),

        // Knuckles on a leather lid, from inside.
        new("Se_knock", -21, () => new Take(0.4)
            .Drop(0, 260, 140, 0.02, 0.045, 0.9)
            .Hiss(0, 900, 0.012, 0.5)
            .Drop(0.11, 290, 150, 0.02, 0.04, 0.7)
            .Hiss(0.11, 1000, 0.01, 0.4)
            .In(0.1)),

        // A bubble, then three bells.
        new("Se_goodpop", -20, () => new Take(0.9)
            .Drop(0, 300, 900, 0.06, 0.05, 0.7)
            .Run(0.06, 0.07, 0.14, 0.4, 3.01, "G5", "C6", "E6")
            .In(0.12, 0.7)),
    ];
}
