using Host;
using Marrowfel.UI;

namespace Screens.Tests;

public sealed class InputFieldTests
{
    [Fact]
    public void A_line_is_written_until_somebody_presses_elsewhere()
    {
        _ = new App(Path.GetTempPath(), "1.0");
        var stage = new Stage();
        var page = stage.Canvas(2);
        page.Add<Veil>();
        var line = page.Box(0, 0, 600, 80);
        line.Add<Veil>();
        var field = line.Add(new InputFieldBlend
        {
            textComponent = line.Box(0, 0, 600, 80).Add(new TextBlend()),
            placeholder = line.Box(0, 0, 600, 80).Add(new TextBlend()),
            m_CharacterLimit = 5,
        });
        List<string> changes = [], submitted = [];
        field.AddValueChangedListener(changes.Add);
        field.AddSubmitListener(submitted.Add);
        stage.Play(0.1f);
        Assert.Null(stage.Typist);

        stage.Click(line);
        foreach (string typed in new[] { "A", "d", "🙂", ITypist.Erase, "aaaa", "a" })
            stage.Typist!.Type(typed);
        Assert.Equal(["A", "Ad", "Ad🙂", "Ad", "Ada"], changes);
        Assert.False(field.placeholder.Node.Shown);

        stage.Click(page.Box(0, 500, 100, 100).Add<Veil>().Node);
        stage.Play(0.1f);
        Assert.Null(stage.Typist);
        Assert.Equal(["Ada"], submitted);
    }
}
