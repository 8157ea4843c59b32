using Preview;
using Host;
using Xunit;

public class PanelTests
{
    readonly Stage stage;
    public PanelTests() { (stage, _) = World.Make(270, 480, null); stage.Failed += (e, _) => throw e; }

    [Fact]
    public void Every_template_sets_all_its_fields()
    {
        foreach (UIPanel panel in new UIPanel[] { SettingPanel.Template(), TaskPanel.Template() })
            foreach (var f in panel.GetType().GetFields()) Assert.False(f.GetValue(panel) is null || f.GetValue(panel) is Array a && a.Cast<object?>().Contains(null), $"{panel.GetType().Name}.{f.Name} is not set");
    }

    [Fact]
    public void A_click_turns_the_music_off_and_moves_the_knob()
    {
        UserManager.Instance.BgmFlag = true; var p = UIs.Show<SettingPanel>(3); stage.Play(.5f);
        stage.Click(p.bgmBtn.Node); stage.Play(.3f);
        Assert.False(UserManager.Instance.BgmFlag); Assert.False(p.toggleSps[0].Node.Active); Assert.True(p.toggleSwtichs[0].Anchored.X < 0);
        stage.Click(p.closeBtn.Node); stage.Play(.3f); Assert.True(p.Gone());
    }

    [Fact]
    public void Dragging_a_list_by_a_button_scrolls_and_claims_nothing()
    {
        TaskManager.Instance = new(); var p = UIs.Show<TaskPanel>(1); stage.Play(.5f);
        var first = p.pageList.Node.All<IButton>()[0]; stage.Drag(first.Node, new(0, 300));
        Assert.DoesNotContain(TaskManager.Instance.dayTaskConfigs, t => t.Claimed && t.Name != "Log in"); Assert.True(p.pageList.Node.Need<Scroll>().Content.Anchored.Y > 100);
    }
}
