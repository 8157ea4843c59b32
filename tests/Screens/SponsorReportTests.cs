using Marrowfel;
using Marrowfel.UI;
using Velloway.Ostrel;

namespace Screens.Tests;

/// <summary>Sponsor breaks: what is written down of them, and which answers still count.</summary>
public sealed class SponsorReportTests : PlayedGame
{
    string[] Events => File.ReadAllLines(Path.Combine(Run.App.DataFolder, "Logs", "events.log"));

    [Fact]
    public void A_break_is_reported_with_its_place_when_it_begins_and_when_it_was_watched()
    {
        Run.PlayUntil(() => Get<StoreManager>().HasIncentiveVideo);
        Get<StoreManager>().ShowIncentiveVideo(null, "test place", null);
        Play(6);
        Assert.Contains("\"ad_id\":\"test place\"", Assert.Single(Events, line => line.Contains(" ad_show ")));
        Assert.Contains("\"ad_type\":\"video\"", Assert.Single(Events, line => line.Contains(" ad_ok ")));
    }

    [Fact]
    public void A_dungeon_reports_its_offers_and_what_a_sweep_brings()
    {
        Run.PlayUntil(() => Get<StoreManager>().HasIncentiveVideo);
        Get<SceneManager>().Level.Value = 400;
        var dungeons = Get<DuplicatesManager>();
        dungeons.DuplicatesChange(DuplicatesType.Diamond, isSweep: false);
        dungeons.SetDiamondNumber(46);
        Get<DuplicatesTypeExecutor>().Show(DuplicatesType.Diamond);
        Play(1);
        ((DuplicatesTypePanel)Get<DuplicatesTypeExecutor>().GetPanel()!).saoDangButton.Button.onClick.Invoke();
        string[] offers = [.. Events.Where(line => line.Contains(" ad_btnshow "))];
        Assert.Contains(offers, line => line.Contains("\"ad_id\":\"diamond_enter\""));
        Assert.Contains(offers, line => line.Contains("\"ad_id\":\"diamond_sweeping\""));
        Assert.Equal("{\"diamond\":46}", Get<EventManager>().CurResList[AdType.VIDEO]);
    }

    [Fact]
    public void An_answer_counts_once_and_drops_what_was_asked_before()
    {
        var actions = new Actions();
        var answers = new List<string>();
        string first = Ask("first");
        string second = Ask("second");
        actions._Result(CallbackPayload.WrapValue(second, "REWARD"));
        actions._Result(CallbackPayload.WrapValue(second, "REWARD"));
        actions._Result(CallbackPayload.WrapValue(first, "REWARD"));
        string third = Ask("third");
        actions._Result(CallbackPayload.WrapValue(third, "FAIL"));
        Assert.Equal(["second REWARD", "third FAIL"], answers);

        string Ask(string name)
        {
            var action = FlattenAction.EnumFlatten<AdResult>(answer => answers.Add($"{name} {answer}"));
            string id = actions._AddAction(action);
            actions._AddOneshotActioId("VIDEO", id);
            return id;
        }
    }
}
