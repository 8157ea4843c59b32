using Host;

namespace Art;

/// <summary>Ways on which the pictures of effects fly; y points down.</summary>
static class Ways
{
    /// <summary>From the middle outwards, fast at first; the picture grows at once and shrinks at the end.</summary>
    public static Func<float, Shift> Burst(
        float degrees, float distance, float size = 1, float turn = 0, float fall = 0)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return share =>
        {
            float way = distance * Ease.OutQuad(share);
            float now = size * Swell(share);
            return new Shift(cos * way, sin * way + fall * share * share, turn * share, now, now);
        };
    }

    /// <summary>Straight up from a point, swaying a little.</summary>
    public static Func<float, Shift> Rise(float x, float y, float height, float size = 1, float sway = 0) => share =>
    {
        float now = size * Swell(share);
        return new Shift(x + sway * MathF.Sin(share * 5), y - height * share, 0, now, now);
    };

    /// <summary>Jumps out of nothing, stays, and is gone in the end.</summary>
    public static Func<float, Shift> Pop(float x, float y, float size = 1, float angle = 0) => share =>
    {
        float now = size * (
            share < 0.25f ? Ease.OutBack(share * 4) : share > 0.85f ? 1 - Ease.InQuad((share - 0.85f) / 0.15f) : 1);
        return new Shift(x, y, angle, now, now);
    };

    /// <summary>A ring or a flash that only grows; the drawing fades by getting thin.</summary>
    public static Func<float, Shift> Grow(float from, float to, float x = 0, float y = 0, float flat = 1) => share =>
    {
        float now = from + (to - from) * Ease.OutQuad(share);
        return new Shift(x, y, 0, now, now * flat);
    };

    /// <summary>Shoots up from the ground, then gets thin.</summary>
    public static Func<float, Shift> Beam(float size = 1) => share =>
    {
        float high = Ease.OutQuint(MathF.Min(1, share * 2.5f));
        float wide = share < 0.4f ? 1 : 1 - Ease.InQuad((share - 0.4f) / 0.6f);
        return new Shift(0, 0, 0, size * wide, size * high);
    };

    static float Swell(float share) =>
        share < 0.12f ? 0.4f + share * 5 : share > 0.45f ? 1 - Ease.InQuad((share - 0.45f) / 0.55f) : 1;
}
