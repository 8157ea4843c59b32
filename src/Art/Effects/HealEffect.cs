namespace Art;

/// <summary>
/// Life that flows back: clip "qian" in front of the hero, "hou" behind. The origin is on the ground.
/// </summary>
public static class HealEffect
{
    public static Figure Make()
    {
        var green = Tone.Hex("#5FE36A");
        var effect = new EffectBuilder("TX_AddHp_skel")
            .Picture("beam", 260, pen => Bits.Beam(pen, green))
            .Picture("ring", 100, pen => Bits.Ring(pen, green, 90, 14), 2)
            .Picture("spark", 40, pen => Bits.Spark(pen, green), 5)
            .Picture("plus", 50, pen => Bits.Plus(pen, green), 5)
            .Skin("default");
        var front = new List<Flight>();
        var places = new[]
        {
            (0, -52, -30, 1f), (1, 34, -52, 1.15f), (2, -14, -70, 0.8f), (3, 58, -18, 0.75f), (4, -66, -90, 0.7f),
        };
        foreach (var (i, x, y, size) in places)
        {
            front.Add(new Flight($"plus {i}", i * 0.07f, 0.62f + i * 0.07f, Ways.Rise(x, y, 120, size, 6)));
            front.Add(
                new Flight($"spark {i}", 0.05f + i * 0.06f, 0.5f + i * 0.08f, Ways.Rise(-x * 0.8f, y + 10, 150, 0.8f)));
        }
        effect.Clip("qian", 0.95f, [.. front]);
        effect.Clip(
            "hou", 0.95f,
            new Flight("beam", 0, 0.9f, Ways.Beam(0.8f)),
            new Flight("ring 0", 0, 0.45f, Ways.Grow(0.2f, 1, y: -6, flat: 0.26f)),
            new Flight("ring 1", 0.25f, 0.75f, Ways.Grow(0.2f, 1.1f, y: -6, flat: 0.26f)));
        return effect.Build();
    }
}
