namespace Host;

/// <summary>Mixes all sources for the sound device; without a device the game runs silently.</summary>
public sealed class Speaker
{
    readonly List<SoundSource> sources = [];

    public SoundSource AddSource()
    {
        var source = new SoundSource();
        sources.Add(source);
        return source;
    }

    public void Remove(SoundSource source) => sources.Remove(source);
}
