namespace Art;

/// <summary>A place of battles: a land at an hour.</summary>
public sealed record Scene(string Name, Land Land, Daylight Light)
{
    public static readonly Scene[] All =
    [
        new("Meadow", Lands.Meadow, Daylight.Noon),
        new("Canyon", Lands.Canyon, Daylight.Dusk),
        new("Frost", Lands.Frost, Daylight.Moon),
        new("Neon", Lands.Neon, Daylight.Neon),
        new("Meadow Dusk", Lands.Meadow, Daylight.Dusk),
        new("Canyon Noon", Lands.Canyon, Daylight.Noon),
        new("Frost Dawn", Lands.Frost, Daylight.Dawn),
        new("Neon Rain", Lands.Neon, Daylight.Storm),
        new("Meadow Rain", Lands.Meadow, Daylight.Storm),
        new("Canyon Night", Lands.Canyon, Daylight.Moon),
        new("Frost Noon", Lands.Frost, Daylight.Noon),
        new("Neon Dawn", Lands.Neon, Daylight.Dawn),
    ];

    public static Scene Find(string name) => All.First(scene => scene.Name == name);
}
