using System.Numerics;
using Brast.UI;
using Host;
using Marrowfel.UI;
using SkiaSharp;
using Tests.Host;

namespace Screens.Tests;

public sealed class HollowOutImageTests : IDisposable
{
    readonly Picture picture = new();

    public void Dispose() => picture.Dispose();

    /// <summary>
    /// The veil is half transparent: it shows at a glance where two triangles lie upon each other or none at all.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 100, 0, 0, false)]
    [InlineData(50, 20, 60, 80, 30, false)]
    [InlineData(-180, -140, 60, 80, 30, false)]     // over a corner of the veil
    [InlineData(900, 0, 60, 80, 30, false)]         // beside it
    [InlineData(50, 20, 60, 80, 30, true)]
    [InlineData(50, 20, 0, 80, 30, false)]          // a plain rectangle
    [InlineData(50, 20, 0, 80, 30, true)]
    public void Covers_everything_but_the_hole_once(
        float x, float y, float radius, float wide, float high, bool reverse)
    {
        var hole = new Vector2(x, y);
        var half = new Vector2(wide, high);
        var veil = picture.Box(0, 0, 400, 300).Add(new HollowOutImage
        {
            Colour = SKColors.White.WithAlpha(128),
            Reverse = reverse,
            HollowCircle = radius > 0,
            size = half,
            cornerSize = half,
        });
        veil.SetTarget(hole, radius, 25);
        picture.Paint();
        for (int i = -230; i <= 230; i += 5)
            for (int j = -180; j <= 180; j += 5)
            {
                var point = new Vector2(i + 0.5f, j + 0.5f);
                float toVeil = MathF.Max(MathF.Abs(point.X) - 200, MathF.Abs(point.Y) - 150);
                float toHole = Vector2.Max(Vector2.Abs(point - hole) - half, default).Length() - radius;
                bool isOnEdge = MathF.Abs(toVeil) < 2 || toHole is > -2 and < 6;
                bool isCovered = toVeil < 0 && toHole < 0 == reverse;
                if (!isOnEdge)
                    Assert.Equal(isCovered ? 128 : 0, picture.At(point.X, point.Y).Red);
            }
    }

    [Fact]
    public void Only_the_target_can_be_pressed()
    {
        int presses = 0;
        var buttons = new Node[2];
        for (int i = 0; i < buttons.Length; i++)
        {
            buttons[i] = picture.Box(i * 300 - 150, 0, 100, 100);
            buttons[i].Add(new Image { Catches = true });
            buttons[i].Add(new IButton()).onClick.AddListener(() => presses++);
        }
        var veil = picture.Ground.Cover().Add(new HollowOutImage());
        Assert.Equal((0, 0), Press());
        veil.SetTarget(buttons[0]);
        Assert.Equal((1, 0), Press());
        buttons[0].Destroy();
        Assert.Equal((0, 0), Press());
        veil.SetTargets(buttons);
        Assert.Equal((0, 1), Press());
        veil.SetTargets([]);
        Assert.Equal((0, 0), Press());

        (int, int) Press() => (PressOne(buttons[0]), PressOne(buttons[1]));

        int PressOne(Node button)
        {
            presses = 0;
            picture.Stage.Play(2);
            picture.Stage.Click(button);
            return presses;
        }
    }

    [Fact]
    public void The_target_may_be_pressed_at_its_edge_although_it_shrinks()
    {
        int presses = 0;
        var button = picture.Box(0, 0, 100, 100);
        button.Add(new Image());
        button.Add(new IButton()).onClick.AddListener(() => presses++);
        picture.Ground.Cover().Add(new HollowOutImage { targetRect = button });
        var edge = picture.Stage.ToPixel(button.ToWorld(new(47, 0)));
        foreach (var input in (Input[])[Input.Down, Input.Move, Input.Up])
        {
            picture.Stage.Pointer.Send(input, edge);
            picture.Stage.Step(0.02f);
        }
        Assert.Equal(1, presses);
    }

    [Fact]
    public void A_new_hole_stops_the_one_that_is_still_closing()
    {
        var veil = picture.Ground.Cover().Add(new HollowOutImage());
        var told = new List<int>();
        veil.SetTarget(default, 500, 50, 1, null, () => told.Add(1));
        picture.Stage.Play(0.5f);
        Assert.InRange(veil.radius, 51, 499);
        veil.SetTarget(default, 400, 80, 1, null, () => told.Add(2));
        picture.Stage.Play(1.1f);
        Assert.Equal((80, 2), (veil.radius, Assert.Single(told)));
    }
}
