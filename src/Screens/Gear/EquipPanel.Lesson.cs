using Brast;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

// The lesson about gear: one press raises all pieces.
partial class EquipPanel
{
    /// <summary>What the guide says when it is over.</summary>
    const int LastWord = 2;

    void Teach(Node target)
    {
        if (tutorialManager.EquipLevel)
            tutorialManager.TutorialNext(ETutMode.EquipLevel, target);
    }

    void EndLesson()
    {
        if (!tutorialManager.EquipLevel)
            return;
        string praise = tutorialManager.GetGuidanceConfig()!.GuideDes[LastWord];
        tutorialManager.CloseTutorial(ETutMode.EquipLevel);
        ThisScope.Need<TipsExecutor>().Show(I18n.GetText(praise));
    }
}
