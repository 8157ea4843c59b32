namespace Host;

/// <summary>Sprites under one address, found by name and kept in order.</summary>
public sealed class Atlas
{
    readonly Dictionary<string, Sprite> byName;

    public Atlas(string name, IReadOnlyList<Sprite> sprites)
    {
        Name = name;
        Sprites = sprites;
        byName = sprites.ToDictionary(sprite => sprite.Name);
    }

    public string Name { get; }
    public IReadOnlyList<Sprite> Sprites { get; }

    /// <summary>What must be made before the sprites show anything.</summary>
    public IEnumerable<Sheet> Sheets => Sprites.Select(sprite => sprite.Sheet).OfType<Sheet>().Distinct();

    public Sprite? Find(string sprite) => byName.GetValueOrDefault(sprite);
}
