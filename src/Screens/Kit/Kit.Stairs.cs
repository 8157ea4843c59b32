using Host;

namespace Marrowfel.UI;

/// <summary>What steps of a stair are made of, besides their block.</summary>
public static partial class Kit
{
    /// <summary>Masonry on the whole face of a step.</summary>
    /// <param name="height">Of the step.</param>
    /// <param name="course">Height of four rows of stones.</param>
    public static void Stones(this Node step, float height, float width, float course)
    {
        const float board = 34;
        for (float top = height / 2 - board; top > -height / 2; top -= course)
            step.Picture("step/stones", 0, top - course / 2, width, course);
    }

    /// <summary>Grows over the upper edge of a step.</summary>
    public static Node Moss(this Node step, float height, float width) =>
        step.Picture("step/moss", 0, height / 2 - 22, width + 18, 80).Node;

    /// <summary>A window with somebody who waves.</summary>
    public static Node Window(this Node step, float x, float y, float size)
    {
        var window = step.Picture("step/window", x, y, 120, 140).Node;
        window.Scale = new(size);
        var wrist = window.Box(38, -16, 0, 0, "wrist");
        wrist.Picture("step/hand", 0, 24, 40, 72);
        wrist.Add(new Waving());
        return window;
    }
}
