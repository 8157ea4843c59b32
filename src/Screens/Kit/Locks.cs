using Brast;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>What a lock says when it is pressed.</summary>
static class Locks
{
    /// <summary>Whether a feature is open; when it isn't, the player hears when it will be.</summary>
    public static bool IsOpen(ILifeScope scope, Feature feature)
    {
        if (scope.Need<SceneManager>().IsOpen(feature))
            return true;
        scope.Need<TipsExecutor>().Show(Describe(scope, scope.Need<AssetsManager>().OpeningOf(feature)));
        return false;
    }

    /// <summary>For cards with a lock on them: the chapter alone, unless the player is there.</summary>
    public static string? Short(ILifeScope scope, int stage)
    {
        int chapter = ChapterAndStage(scope, stage).chapter;
        return IsHere(scope, chapter) ? Describe(scope, stage) : I18n.GetFormattedText("Main_des_level", chapter);
    }

    /// <summary>In the chapter that the player is in, the stage says more.</summary>
    public static string? Describe(ILifeScope scope, int stage)
    {
        var (chapter, number) = ChapterAndStage(scope, stage);
        return IsHere(scope, chapter)
            ? I18n.GetFormattedText("Main_text_lockstage", number)
            : I18n.GetFormattedText("Main_text_lock", chapter);
    }

    static bool IsHere(ILifeScope scope, int chapter) => chapter == scope.Need<SceneManager>().Chapter.Value;

    static (int chapter, string number) ChapterAndStage(ILifeScope scope, int stage) =>
        scope.Need<AssetsManager>().GetChapterAndProcessFoeIndex(stage - 1);
}
