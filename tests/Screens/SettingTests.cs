using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using OrvaneSDK.Internationalization;

namespace Screens.Tests;

/// <summary>Each switch of the settings does what is written beside it, and nothing else.</summary>
public sealed class SettingTests : PlayedGame
{
    UserManager User => Get<UserManager>();
    SettingPanel Panel => (SettingPanel)Get<SettingExecutor>().GetPanel()!;

    public SettingTests()
    {
        HoldBattle();
        Get<SettingExecutor>().Show();
        Play(1);
    }

    [Fact]
    public void A_row_changes_its_own_setting_and_no_other()
    {
        (string Name, BindableProperty<bool> Setting)[] rows =
        [
            ("Setting_text_music", User.BgmFlag), ("Setting_text_sound", User.SoundFxFlag),
            ("Setting_text_background", User.BackgroundFlag), ("Setting_text_shake", User.ShakeFlag),
            ("Setting_text_smooth", User.SmoothFlag),
        ];
        foreach (var (name, setting) in rows)
        {
            var row = Row(name);
            Run.Stage.Click(row.Button.Node);
            Assert.Equal((false, I18n.GetText("Setting_text_off")), (setting.Value, row.Switch.Text.Text));
            Assert.All(rows, other => Assert.Equal(other.Name != name, other.Setting.Value));
            Run.Stage.Click(row.Switch.Button.Node);
            Assert.Equal((true, I18n.GetText("Setting_text_on")), (setting.Value, row.Switch.Text.Text));
        }
    }

    [Fact]
    public void A_switch_follows_what_is_changed_elsewhere()
    {
        User.BgmFlag.Value = false;
        Play(0.1f);
        Assert.Equal(I18n.GetText("Setting_text_off"), Row("Setting_text_music").Switch.Text.Text);
    }

    [Fact]
    public void Sounds_are_mute_when_their_switch_says_so()
    {
        Run.Stage.Click(Row("Setting_text_music").Button.Node);
        Assert.True(Loudness() > 0);
        Run.Stage.Click(Row("Setting_text_sound").Button.Node);
        Assert.Equal(0, Loudness());
        Run.Stage.Click(Row("Setting_text_sound").Button.Node);
        Assert.True(Loudness() > 0);
    }

    [Fact]
    public void A_language_is_chosen_by_its_name_and_titles_speak_it()
    {
        Run.Stage.Click(Panel.lanBtn.Node);
        Play(1);
        var panel = (LanguagePanel)Get<LanguageExecutor>().GetPanel()!;
        var texts = I18n.Instance.CurrentHolder.RequestAllTexts();
        foreach (var option in panel.Node.All<LanguageOption>(hidden: false))
        {
            string name = option.Name.Text;
            var language = I18n.Instance.CurrentHolder.DisplayLanguages.Single(entry => entry.Value == name).Key;
            option.Button.onClick.Invoke();
            Play(0.1f);
            Assert.Equal(
                (language, texts[language]["Setting_btn_language"]), (User.Language.Value, panel.titleText.Text));
        }
    }

    SettingRow Row(string name) => Panel.Node.All<SettingRow>().Single(row => row.Name.Text == I18n.GetText(name));

    /// <summary>The loudest moment of a sound that begins now.</summary>
    float Loudness()
    {
        const float Frame = 0.1f;
        float[] samples = new float[(int)(SoundClip.Rate * Frame) * SoundClip.Channels];
        Run.App.Speaker.Mix(samples);           // what was heard before fades
        Play(1);
        Get<AudioManager>().PlayFxOnce(AudioManager.Se_coin);
        Run.App.Speaker.Mix(samples);
        return samples.Max();
    }
}
