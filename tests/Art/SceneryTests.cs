using Host;
using SkiaSharp;

namespace Art.Tests;

public sealed class SceneryTests
{
    /// <summary>A scene of each land.</summary>
    public static TheoryData<string> Lands =>
        [.. Scene.All.DistinctBy(scene => scene.Land.NearRidge).Select(scene => scene.Name)];

    /// <summary>What is left of the beginning must look like what is left of the end, or a line passes by.</summary>
    [Theory]
    [MemberData(nameof(Lands))]
    public void Layers_repeat_without_a_seam(string scene)
    {
        const float tolerance = 0.12f;          // smoothed edges differ a little,
        const int strays = 4;                   // some pixels of them more than that
        var sheet = Scenery.Make(Scene.Find(scene));
        sheet.Make(1);
        foreach (var layer in SceneLayer.All)
        {
            using var pixels = sheet[layer.Name].Page!.Image.PeekPixels();
            var different = new List<string>();
            for (float y = layer.Top; y < layer.Bottom; y += 3)
                for (float x = -Strip.Overlap; x < Strip.Overlap; x++)
                {
                    var first = At(pixels, sheet[layer.Name], x, y);
                    var last = At(pixels, sheet[layer.Name], x + Strip.Width, y);
                    if (Difference(first, last) > tolerance)
                        different.Add($"{layer.Name} at {x}, {y}: {first} and {last}");
                }
            Assert.True(different.Count <= strays, string.Join('\n', different));
        }
    }

    /// <summary>A lamp of the ferris wheel once took the place of all stars in the sky.</summary>
    [Fact]
    public void No_moving_part_takes_the_place_of_another_picture()
    {
        foreach (var scene in Scene.All)
        {
            var others = Scenery.Make(scene with { Land = scene.Land with { Movers = [] } });
            Assert.DoesNotContain(scene.Land.Movers, mover => others.Find(mover.Name, out _));
        }
    }

    /// <summary>Sprites are cut down to what was drawn.</summary>
    static SKColor At(SKPixmap pixels, Sprite sprite, float x, float y)
    {
        var box = sprite.Box;
        return x < box.Left || x >= box.Right || y < box.Top || y >= box.Bottom
            ? SKColors.Transparent
            : pixels.GetPixelColor((int)(sprite.Source.Left + x - box.Left), (int)(sprite.Source.Top + y - box.Top));
    }

    /// <summary>As it is seen on black.</summary>
    static float Difference(SKColor a, SKColor b) =>
        new[]
        {
            Seen(a.Red, a) - Seen(b.Red, b),
            Seen(a.Green, a) - Seen(b.Green, b),
            Seen(a.Blue, a) - Seen(b.Blue, b),
        }.Max(MathF.Abs);

    static float Seen(byte part, SKColor colour) => part * colour.Alpha / (255f * 255);
}
