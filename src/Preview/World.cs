
/*
 * Assembles the whole scene and drives it for pictures or playback. Make creates and sizes a stage
 * and calls Fill, which prepares the sheets, bakes them, registers the panels and joins the HUD to
 * the battle. Play then advances the stage, and Save paints its present state to a file. The
 * sheets are kept in static fields so that Bake can be called again with another scale.
 */
using Host;
using SkiaSharp;
[assembly: System.Reflection.Metadata.MetadataUpdateHandler(typeof(Preview.HotReload))]
namespace Preview;

/// Called by 'dotnet watch' after each edit that it could apply.
public static class HotReload { public static object? Pending; public static void UpdateApplication(Type[]? types) => Pending = types ?? new object(); }

/// Puts the scene of this prototype together.
public static class World
{
    public static readonly string Cache = Path.Combine(AppContext.BaseDirectory, "cache");
    static Sheet ui = null!, battle = null!, scenery = null!;

    /// <summary>
    /// ToArray makes each sheet finish before the results are judged; All by itself could stop at
    /// the first false and leave sheets unbaked.
    /// </summary>
    public static bool Bake(float scale, string? cache) => new[] { ui, battle, scenery }.AsParallel().Select(s => s.Make(scale, cache, Sheets.Version)).ToArray().All(c => c);

    public static bool Fill(Stage stage, string? cache)
    {
        // Kit.Ui has to be set before Hud.Template, which looks up its sprites there.
        ui = Kit.Ui = Sheets.Interface(); battle = new Sheet("battle"); scenery = Sheets.Scenery(Scene.All[0]);
        HeroSpec[] heroes = [Samples.Heroes[0], Samples.Heroes[1], Samples.Heroes[2]]; int[] foes = [2, 8, 4, 7, 0, 10, 12];
        // Rigs and effects are given the battle sheet before Bake runs; ToArray makes the lazy
        // queries do their work now and not after it.
        var heroRigs = heroes.Select(h => Rigs.Hero(battle, h, .86f)).ToArray(); var monsterRigs = foes.Select(i => Rigs.Monster(battle, Samples.Monsters[i], .8f)).ToArray();
        Sheets.Effects(battle); bool cached = Bake(stage.PixelsPerUnit, cache);
        Alphabet.Signs[0] = ui["icon/coin"];
        // Registers factories only; a panel is built when UIs.Show asks for it, and asking for an
        // unregistered one throws.
        UIs.Add(SettingPanel.Template); UIs.Add(TaskPanel.Template);
        var hud = Hud.Template(battle); hud.Node.Under(stage.Canvas(0));
        new Node("Battle").Under(stage.Field).Add(new Battle { Scenery = scenery, Sheet = battle, Heroes = heroRigs, HeroSpecs = heroes, Monsters = monsterRigs, Dropped = hud.Drop });
        // Back closes the panel opened last and does nothing if none is shown. Hide takes the
        // panel off the list at once, so a second Back reaches the next one.
        stage.Pointer.Back += () => UIs.Shown.LastOrDefault()?.Hide();
        return cached;
    }

    /// <summary>
    /// The size is set first because Fill bakes at the stage's PixelsPerUnit.
    /// </summary>
    public static (Stage, bool) Make(int width, int height, string? cache) { var s = new Stage(); s.Resize(width, height); return (s, Fill(s, cache)); }

    /// Plays on; a panel that was asked for opens shortly before the end.
    public static void Play(Stage stage, float seconds, string open = "")
    {
        // With 12 seconds the stage plays 11.3, opens the panel and plays the last 0.7, longer
        // than the 0.28 second entrance. "setting" opens the settings; other non-empty names open
        // the tasks.
        if (open != "") { stage.Play(seconds - .7f); seconds = .7f; if (open == "setting") UIs.Show<SettingPanel>(3); else UIs.Show<TaskPanel>(1); }
        stage.Play(seconds);
    }

    public static void Save(Stage stage, string file)
    {
        // Paints on a cleared surface of the stage's own size; an existing file of that name is
        // overwritten.
        using var surface = SKSurface.Create(new SKImageInfo(stage.Width, stage.Height)); surface.Canvas.Clear(); stage.Paint(surface.Canvas);
        using var image = surface.Snapshot(); using var data = image.Encode(SKEncodedImageFormat.Png, 90); using var f = File.Create(file); data.SaveTo(f);
    }
}
