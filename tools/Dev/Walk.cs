using Brast.UI;
using Host;
using Marrowfel.UI;

namespace Dev;

/// <summary>
/// Presses all buttons of the window in front, one after another, and tells what each press does. Where one leads away,
/// the walk goes on with the next as soon as somebody opens the page again.
/// </summary>
sealed class Walk
{
    /// <summary>Seconds in which a press is answered.</summary>
    const float Answer = 0.6f;

    /// <summary>Seconds after which a sponsor's break is over.</summary>
    const float Break = 8;

    const float FrameTime = 0.1f;

    /// <summary>Of each answer: enough to tell it from others.</summary>
    const int MostLines = 8;

    /// <summary>Back to the window from what a press has opened.</summary>
    const int MostSteps = 3;

    int pressed;

    /// <summary>Every button was pressed.</summary>
    public bool IsOver { get; private set; }

    public IEnumerable<string> Through(Stage stage)
    {
        if (InFront(stage) is { } window)
        {
            // The cross and the ground come first in a window, and would end the walk.
            var buttons = Enumerable.Reverse(window.Node.All<IButton>(hidden: false)).Skip(pressed).ToList();
            foreach (var button in buttons)
            {
                pressed++;
                if (!button.Node.Shown || !button.interactable)
                    continue;
                foreach (string line in Press(stage, window, button))
                    yield return line;
                if (ReturnTo(window, stage))
                    continue;
                yield return "    leaves the window";
                yield break;
            }
        }
        IsOver = true;
    }

    static IEnumerable<string> Press(Stage stage, UIPanel window, IButton button)
    {
        var before = Transcript.Of(stage, window).ToList();
        yield return Transcript.Of(button.Node);
        stage.Click(button.Node);
        Pass(stage, Answer);
        if (stage.Root.All<SponsorBreak>(hidden: false).Count > 0)
            Pass(stage, Break);
        foreach (string line in Transcript.Of(stage, window).Where(line => !before.Remove(line)).Take(MostLines))
            yield return $"    {line.Trim()}";
    }

    static bool ReturnTo(UIPanel window, Stage stage)
    {
        for (int i = 0; i < MostSteps; i++)
        {
            if (Transcript.Covers(stage).Length == 0 && (InFront(stage) ?? window) == window)
                break;
            stage.PressBack();
            Pass(stage, Answer);
        }
        return window.Node.Shown;
    }

    /// <summary>Notices and the like are no windows.</summary>
    static UIPanel? InFront(Stage stage) => Transcript.Windows(stage).FindLast(panel => panel.Executor.IsWindow);

    static void Pass(Stage stage, float seconds)
    {
        for (float time = 0; time < seconds; time += FrameTime)
            stage.Step(FrameTime);
    }
}
