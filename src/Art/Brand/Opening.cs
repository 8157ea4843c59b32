using Host;

namespace Art;

/// <summary>
/// The few pictures and letters of the loading screen. They have a sheet of their own, because a player who starts the
/// game for the first time would wait a second for that of the whole interface.
/// </summary>
public static class Opening
{
    public static readonly Sheet Sheet = new("opening");
    public static readonly Alphabet Letters;

    static Opening()
    {
        Logo.AddTo(Sheet);
        Bars.AddProgress(Sheet, "yellow");
        Lights.AddFades(Sheet);
        BattleSprites.AddShadow(Sheet);
        Letters = Faces.Outlined(Sheet, "small", 28, 0.18f);
    }

    /// <summary>A place's sky and sun, which are there before its land.</summary>
    public static Sheet MakeSky(Scene scene)
    {
        var sheet = new Sheet($"sky {scene.Name}");
        Skies.AddTo(sheet, scene.Light);
        return sheet;
    }
}
