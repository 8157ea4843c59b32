using Brast;
using Host;

namespace Marrowfel;

/// <summary>
/// Plays everything that is heard: one track of music at a time, the sounds of the interface, and those of the battle,
/// which follow its speed.
/// </summary>
public sealed partial class AudioManager : AbstractSystem
{
    const float BgmMaxVolume = 0.7f;
    const float FxVolume = 0.9f;

    /// <summary>Seconds in which a track comes or goes.</summary>
    const float FadeTime = 0.8f;

    readonly Speaker speaker = App.Current.Speaker;
    UserManager userManager = null!;
    AssetsManager assetsManager = null!;
    SoundSource AS_Bgm = null!;
    SoundSource AS_Fx = null!;
    SoundSource AS_Fx_Scene = null!;
    Tween? bgmTweener;
    string? curBgm;

    protected override void OnInit()
    {
        userManager = ThisScope.Need<UserManager>();
        assetsManager = ThisScope.Need<AssetsManager>();
        AS_Bgm = speaker.AddSource();
        AS_Bgm.Loop = true;
        AS_Fx = speaker.AddSource();
        AS_Fx.Volume = FxVolume;
        AS_Fx_Scene = speaker.AddSource();
        ThisScope.Need<SceneManager>().TimeScale.Register(SceneTimeScale);
        App.Current.FocusChanged += Focus;
    }

    public void Ready()
    {
        MuteBgm(!userManager.BgmFlag.Value);
        MuteFx(!userManager.SoundFxFlag.Value);
    }

    /// <summary>Changes the music; the old track goes before the new one comes.</summary>
    public void PlayBGM(string clipName)
    {
        if (clipName == curBgm)
            return;
        bool isFirst = curBgm == null;
        curBgm = clipName;
        bgmTweener?.Kill();
        if (isFirst)
            Begin(clipName);
        else
            bgmTweener = FadeBgm(0).Then(() => Begin(clipName));
    }

    /// <param name="sceneFlag">Whether it belongs to the battle.</param>
    /// <param name="volume">Sounds of the interface have one of their own.</param>
    /// <param name="pitch">How much higher than usual.</param>
    public void PlayFxOnce(string? name, bool sceneFlag, float volume, float pitch = 1)
    {
        if (string.IsNullOrEmpty(name))
            return;
        var clip = assetsManager.GetAudioClipByName(name);
        if (sceneFlag)
            AS_Fx_Scene.PlayOnce(clip, volume, pitch);
        else
            AS_Fx.PlayOnce(clip, pitch: pitch);
    }

    /// <summary>The pitch of a sound that is so many half-tones higher than usual.</summary>
    public static float HalfTones(int steps) => MathF.Pow(2, steps / 12f);

    public void MuteBgm(bool value) => AS_Bgm.Mute = value;

    public void MuteFx(bool value)
    {
        AS_Fx.Mute = value;
        AS_Fx_Scene.Mute = value;
    }

    /// <summary>Sounds follow a battle that stands still or crawls; a faster one only raises them a little.</summary>
    public void SceneTimeScale(float value) =>
        AS_Fx_Scene.Pitch = value <= 1 ? value : 1 + 0.1f * MathF.Log2(value);

    protected override void Disposeable(bool disposing)
    {
        App.Current.FocusChanged -= Focus;
        bgmTweener?.Kill();
        speaker.Remove(AS_Bgm);
        speaker.Remove(AS_Fx);
        speaker.Remove(AS_Fx_Scene);
    }

    /// <summary>Only the track that plays is kept in memory.</summary>
    void Begin(string clipName)
    {
        AS_Bgm.Clip?.Unload();
        AS_Bgm.Clip = null;
        if (assetsManager.GetBgmByName(clipName) is { } track)
            Backstage.Make(() => { track.Load(); return track; }, Play);
    }

    void Play(SoundClip track)
    {
        if (track.Name != curBgm)
        {
            track.Unload();                 // the player is somewhere else by now
            return;
        }
        AS_Bgm.Volume = 0;
        AS_Bgm.Clip = track;
        AS_Bgm.Play();
        bgmTweener = FadeBgm(BgmMaxVolume);
    }

    Tween FadeBgm(float volume) =>
        Tweens.Value(AS_Bgm.Volume, volume, FadeTime, value => AS_Bgm.Volume = value);

    void Focus(bool gained) => speaker.Mute = !gained && !userManager.BackgroundFlag.Value;
}
