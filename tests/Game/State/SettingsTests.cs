using Brast;
using Host;
using Marrowfel;
using OrvaneSDK.Internationalization;

namespace Game.Tests.State;

public sealed class SettingsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("marrowfel-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Settings_are_kept_and_hold_from_the_start()
    {
        Play(run =>
        {
            var user = run.Scope!.Need<UserManager>();
            Assert.True(user.NewUser && user.BgmFlag && user.SoundFxFlag && user.ShakeFlag && user.BackgroundFlag);
            user.BgmFlag.Value = false;
            user.BackgroundFlag.Value = false;
            user.UserSaveData.LanguageID = SystemLanguageExtend.Vietnamese;
            user.UserSaveData.InstallVersion = "0.9";
            user.SaveData();
        });
        Play(run =>
        {
            var user = run.Scope!.Need<UserManager>();
            Assert.False(user.NewUser || user.BgmFlag || user.BackgroundFlag);
            Assert.True(user.SoundFxFlag);
            // There are no texts in that language now; there may be again.
            Assert.Equal(SystemLanguageExtend.English, user.Language.Value);
            Assert.Equal<int>(SystemLanguageExtend.Vietnamese, user.UserSaveData.LanguageID);

            SetLoudness(run, ("Music", 0.5f), ("Effect", 0.5f));
            var audio = run.Scope!.Need<AudioManager>();
            audio.PlayBGM("Music");
            Assert.Equal(0, Listen(run, 2));
            audio.PlayFxOnce("Effect", false, 1);
            Assert.Equal(0.45f, Listen(run, 0.1f), 0.01f);
            run.App.Focus(false);
            Assert.Equal(0, Listen(run, 0.1f));
            run.App.Focus(true);
            Assert.Equal(0.45f, Listen(run, 0.1f), 0.01f);
        });
    }

    [Fact]
    public void Music_changes_to_the_track_that_was_asked_for_last()
    {
        Play(run =>
        {
            SetLoudness(run, ("A", 0.1f), ("B", 0.2f), ("C", 0.4f));
            var audio = run.Scope!.Need<AudioManager>();
            audio.PlayBGM("A");
            Assert.Equal(0.07f, Listen(run, 1), 0.005f);
            audio.PlayBGM("B");
            Assert.InRange(Listen(run, 0.2f), 0.005f, 0.065f);
            audio.PlayBGM("C");
            Assert.InRange(Listen(run, 0.2f), 0.001f, 0.065f);
            Assert.Equal(0.28f, Listen(run, 2), 0.005f);
        });
    }

    /// <summary>Puts sounds into the game that can be told apart by how loud they are.</summary>
    static void SetLoudness(GameRun run, params (string Name, float Level)[] sounds)
    {
        var assets = run.Scope!.Need<AssetsManager>();
        foreach (var (name, level) in sounds)
        {
            float[] samples = new float[SoundClip.Rate * SoundClip.Channels];
            samples.AsSpan().Fill(level);
            assets.AllBgmPair[name] = assets.AllAudioClipPair[name] = new SoundClip(name, samples);
        }
    }

    /// <summary>How loud it is after some time.</summary>
    static float Listen(GameRun run, float time)
    {
        const float frame = 1 / 60f;
        float[] samples = new float[(int)(SoundClip.Rate * frame) * SoundClip.Channels];
        for (float passed = 0; passed < time; passed += frame)
        {
            run.Stage.Step(frame);
            run.App.Speaker.Mix(samples);
        }
        return samples[^1];
    }

    void Play(Action<GameRun> act)
    {
        using var run = new GameRun(folder);
        run.Load();
        act(run);
        Assert.Empty(run.Errors);
    }
}
