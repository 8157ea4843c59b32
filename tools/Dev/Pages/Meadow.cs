using System.Numerics;
using Art;
using Host;
using SkiaSharp;

namespace Dev.Pages;

/// <summary>Puts figures side by side on a quiet ground, as they stand in a battle.</summary>
sealed class Meadow
{
    static readonly SKColor Grass = new(0xB4, 0xD4, 0xA8);

    /// <summary>The light road that battles take place on.</summary>
    public static readonly SKColor Road = new(0xF2, 0xD0, 0x8A);

    readonly Stage stage;
    readonly List<Sheet> sheets = [];

    public Meadow(Stage stage, SKColor? colour = null)
    {
        this.stage = stage;
        var ground = new Node("Ground").Under(stage.Canvas(0));
        ground.Add(new Turf(colour ?? Grass));
    }

    /// <summary>Places are canvas units from the middle; the figure stands on that point.</summary>
    public Puppet Put(Figure figure, float x, float y, float scale = 1)
    {
        sheets.Add(figure.Sheet);
        var node = new Node(figure.Name)
        {
            Anchored = new Vector2(x, y),
            Scale = new Vector2(scale),
        }.Under(stage.Canvas(0));
        return node.Add(new Puppet { Rig = figure.Rig });
    }

    /// <summary>A clip as still pictures, evenly spread over its length.</summary>
    public void Strip(
        Figure figure, string clip, int count, float x, float y, float step, float scale, string skin = "")
    {
        for (int i = 0; i < count; i++)
        {
            float length = figure.Rig.FindClip(clip)?.Length ?? 0;
            At(figure, clip, length * i / (count - 1) * 0.999f, x + i * step, y, scale, skin);
        }
    }

    /// <summary>A clip, held at one moment.</summary>
    public void At(Figure figure, string clip, float time, float x, float y, float scale = 1, string skin = "")
    {
        var puppet = Put(figure, x, y, scale);
        puppet.Skin = skin;
        puppet.Play(clip, loop: false, mix: 0);
        puppet.Time = time;
        puppet.Speed = 0;
    }

    /// <summary>Renders everything that was put down.</summary>
    public void Make() => Parallel.ForEach(sheets.Distinct(), sheet => sheet.Make(stage.PixelsPerUnit));

    sealed class Turf(SKColor colour) : Graphic
    {
        public override void Paint(Painter painter)
        {
            var canvas = painter.Own(Node);
            canvas.DrawColor(colour);
            canvas.Restore();
        }
    }
}
