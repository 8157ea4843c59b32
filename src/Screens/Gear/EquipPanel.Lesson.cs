using Brast;

namespace Marrowfel.UI;

// The lesson about gear: raise all, choose the second hero if there is one, raise all, go back to the battle.
partial class EquipPanel
{
    int lessonStep;

    void TeachNext()
    {
        if (lessonStep++ > 0)
        {
            Teach(BattleTab);
            return;
        }
        Teach(heroes[1].Node);
        if (heroes[1].Node.Active)
            return;
        Teach(allUpBtn.Node);
        Teach(BattleTab);
    }

    object? BattleTab => ThisScope.Need<GuideExecutor>().InvokeReturn(GuideExecutor.Msg_GetMainBtnRect, []);

    void Teach(object? target)
    {
        if (tutorialManager.EquipLevel)
            tutorialManager.TutorialNext(ETutMode.EquipLevel, target);
    }
}
