using Host;
using SkiaSharp;

namespace Art;

/// <summary>Makes the pictures of a scene.</summary>
public static class Scenery
{
    /// <summary>The lower edge of all scenes; the slot machine begins a little above it.</summary>
    public const float Bottom = 1130;

    /// <summary>Where the sky ends behind the ridges.</summary>
    public const float Horizon = 830;

    public static Sheet Make(Scene scene)
    {
        var sheet = new Sheet($"scene {scene.Name}");
        Skies.AddTo(sheet, scene.Light);
        for (int i = 0; i < SceneLayer.All.Length; i++)
            SceneLayer.All[i].AddTo(sheet, scene, i + 1);
        scene.Weather?.AddTo(sheet);
        foreach (var mover in scene.Land.Movers)
            Add(sheet, scene, mover);
        if (scene.Land.Movers.Any(mover => mover.Since > 0))
            sheet.Add("glint", new SKRect(-130, -130, 130, 130), canvas =>
            {
                var pen = new Pen(canvas);
                pen.At(0, 0, 0, () => Bits.Spark(pen, Palette.Gold), 5);
            }, 0.6f);
        return sheet;
    }

    /// <summary>Around the origin, in the light of its layer.</summary>
    public static void Paint(SKCanvas canvas, Scene scene, Mover mover)
    {
        float distance = SceneLayer.All.First(layer => layer.Name == mover.Layer).Distance;
        using var filter = mover.IsLight ? null : scene.Light.At(distance);
        using var light = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(light);
        mover.Draw(new Pen(canvas)
        {
            InkColour = scene.Land.Ink,
            OuterInk = 4,
            InnerInk = 3,
            GlowShare = scene.Light.LampLight,
        });
        canvas.Restore();
    }

    static void Add(Sheet sheet, Scene scene, Mover mover)
    {
        float reach = mover.Reach;
        sheet.Add(mover.Name, new SKRect(-reach, -reach, reach, reach), canvas => Paint(canvas, scene, mover),
            mover.Density);
    }
}
