using Brast;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>What a lock says when it is pressed.</summary>
static class Locks
{
    /// <summary>In the chapter that the player is in, the stage says more.</summary>
    public static string? Describe(ILifeScope scope, int stage)
    {
        var (chapter, number) = scope.Need<AssetsManager>().GetChapterAndProcessFoeIndex(stage - 1);
        return chapter == scope.Need<SceneManager>().Chapter.Value
            ? I18n.GetFormattedText("Main_text_lockstage", number)
            : I18n.GetFormattedText("Main_text_lock", chapter);
    }
}
