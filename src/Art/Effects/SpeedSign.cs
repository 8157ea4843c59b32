namespace Art;

/// <summary>Arrows that run while the battle is faster than usual; clip "animation".</summary>
public static class SpeedSign
{
    public static Figure Make()
    {
        var effect = new EffectBuilder("Speed", 1)
            .Picture("arrow", 40, pen => pen.Compose(() =>
                pen.SoftSvg("M-16 -22L14 0L-16 22L-6 0Z", 4, Palette.Gold, Look.Small)), 3)
            .Skin("default");
        var flights = new List<Flight>();
        for (int i = 0; i < 3; i++)
        {
            int arrow = i;
            flights.Add(new Flight($"arrow {i}", 0, 0.9f, share =>
            {
                float light = MathF.Max(0, MathF.Sin((share - arrow * 0.16f) * MathF.Tau));
                float size = 0.85f + 0.3f * light;
                return new Host.Shift((arrow - 1) * 34 + light * 5, 0, 0, size, size);
            }));
        }
        return effect.Clip("animation", 0.9f, [.. flights]).Build();
    }
}
