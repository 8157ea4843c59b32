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

    /// <summary>The chapter alone, for cards with a lock on them.</summary>
    public static string? Chapter(ILifeScope scope, int stage) =>
        I18n.GetFormattedText("Main_des_level", ChapterAndStage(scope, stage).chapter);

    /// <summary>In the chapter that the player is in, the stage says more.</summary>
    public static string? Describe(ILifeScope scope, int stage)
    {
        var (chapter, number) = ChapterAndStage(scope, stage);
        return chapter == scope.Need<SceneManager>().Chapter.Value
            ? I18n.GetFormattedText("Main_text_lockstage", number)
            : I18n.GetFormattedText("Main_text_lock", chapter);
    }

    static (int chapter, string number) ChapterAndStage(ILifeScope scope, int stage) =>
        scope.Need<AssetsManager>().GetChapterAndProcessFoeIndex(stage - 1);
}
