using Brast;

namespace Marrowfel;

/// <summary>Plays music and effects.</summary>
public sealed class AudioManager : AbstractSystem
{
    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    public void PlayFxOnce(string name, bool sceneFlag, float volume) => Unbuilt.Asked(this);
}
