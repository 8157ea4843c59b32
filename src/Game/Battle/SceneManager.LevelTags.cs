using Marrowfel.UI;

namespace Marrowfel;

// Monsters show their levels for a while.
partial class SceneManager
{
    const float lvGuideTimeCold = 5;

    bool lvFlag;
    float lvGuideTimmer;

    void StepLevelTags(float time)
    {
        if (!lvFlag)
            return;
        lvGuideTimmer += time;
        if (lvGuideTimmer >= lvGuideTimeCold)
        {
            RecycleLvGuide();
            return;
        }
        foreach (var unit in HeroUnits.Values)
            unit.RefreshLvGuidePos();
    }

    void RecycleLvGuide()
    {
        if (!lvFlag)
            return;
        lvFlag = false;
        foreach (var unit in HeroUnits.Values)
            unit.SetLvGuide(null);
        sceneExecutor.Invoke(SceneExecutor.Msg_RecycleLvGuide, []);
    }
}
