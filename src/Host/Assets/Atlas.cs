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

    public Sprite? Find(string sprite) => byName.GetValueOrDefault(sprite);
}
