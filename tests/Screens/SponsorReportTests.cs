using Marrowfel;
using Velloway.Ostrel;

namespace Screens.Tests;

/// <summary>Sponsor breaks: what is written down of them, and which answers still count.</summary>
public sealed class SponsorReportTests : PlayedGame
{
    [Fact]
    public void A_break_is_reported_with_its_place_when_it_begins_and_when_it_was_watched()
    {
        Run.PlayUntil(() => Get<StoreManager>().HasIncentiveVideo);
        Get<StoreManager>().ShowIncentiveVideo(null, "test place", null);
        Play(6);
        string[] events = File.ReadAllLines(Path.Combine(Run.App.DataFolder, "Logs", "events.log"));
        Assert.Contains("\"ad_id\":\"test place\"", Assert.Single(events, line => line.Contains(" ad_show ")));
        Assert.Contains("\"ad_type\":\"video\"", Assert.Single(events, line => line.Contains(" ad_ok ")));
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
