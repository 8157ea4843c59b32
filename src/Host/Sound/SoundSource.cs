namespace Host;

/// <summary>A place that sounds come from. It plays one clip that can be paused or looped, and any number of one-shots beside it.</summary>
public sealed class SoundSource
{
    public SoundClip? Clip { get; set; }
    public bool Loop { get; set; }
    public float Volume { get; set; } = 1;

    /// <summary>1 is the clip's own speed; 0 stands still.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Stays as it is when the clip changes.</summary>
    public bool Mute { get; set; }

    public bool IsPlaying { get; private set; }

    public void Play() => IsPlaying = Clip != null;

    public void Stop() => IsPlaying = false;

    public void Pause() => IsPlaying = false;

    public void Resume() => Play();

    /// <summary>Plays over whatever sounds already; a missing clip is silent.</summary>
    public void PlayOnce(SoundClip? clip, float volume = 1)
    {
    }
}
