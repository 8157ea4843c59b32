using Host;

namespace Art;

/// <summary>A place of battles: a land at an hour, in any weather.</summary>
public sealed record Scene(string Name, Land Land, Daylight Light, Weather? Weather = null)
{
    public static readonly Scene[] All =
    [
        new("Meadow", Lands.Meadow, Daylight.Noon),
        new("Canyon", Lands.Canyon, Daylight.Dusk),
        new("Frost", Lands.Frost, Daylight.Moon, Weather.Snow),
        new("Neon", Lands.Neon, Daylight.Neon),
        new("Meadow Dusk", Lands.Meadow, Daylight.Dusk, Weather.Fireflies),
        new("Canyon Noon", Lands.Canyon, Daylight.Heat, Weather.Sand),
        new("Frost Dawn", Lands.Frost, Daylight.Dawn),
        new("Neon Rain", Lands.Neon, Daylight.Clouded, Weather.Rain),
        new("Meadow Storm", Lands.Meadow, Daylight.Clouded, Weather.Storm),
        new("Canyon Night", Lands.Canyon, Daylight.Moon),
        new("Frost Noon", Lands.Frost, Daylight.Noon, Weather.Snow),
        new("Neon Dawn", Lands.Neon, Daylight.Dawn),
    ];

    /// <summary>Its pictures; they show nothing before the sheet is made.</summary>
    public Sheet Sheet => field ??= Scenery.Make(this);

    public static Scene Find(string name) => All.FirstOrDefault(scene => scene.Name == name)
        ?? throw new KeyNotFoundException($"there is no scene '{name}'");
}
